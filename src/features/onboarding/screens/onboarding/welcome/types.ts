/** What each of the greetings gets. */
export type WelcomeProps = {
  title: string
  titleBtn: string
  /** One of `WELCOME_LIST_TYPE`. */
  type: string
  onNext: () => unknown
  /** Everything has come in. */
  trackShowEvent: () => void
}
