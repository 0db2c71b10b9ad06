import type { OnboardingCategory } from '../../../state/goals'

/** The props of every question. It calls `onNext` and never changes `questionsIndex` itself. */
export type QuestionProps = {
  category: OnboardingCategory
  onNext: () => unknown
}
