/** The props of every greeting. */
export type WelcomeProps = {
  title: string
  titleBtn: string
  /** One of `WELCOME_LIST_TYPE`. */
  type: string
  onNext: () => unknown
  /** Called when the entrance animation has finished. */
  trackShowEvent: () => void
}
