import type { OnboardingCategory } from '../../../state/goals'

/** What every question gets. It leads on by `onNext` and never changes the position itself. */
export type QuestionProps = {
  /** Null until the first question is answered. */
  category: OnboardingCategory | null
  onNext: () => unknown
}
