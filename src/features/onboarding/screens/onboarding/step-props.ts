import type { EventParams } from '@/core/analytics/hub'

/** The result of a step. */
export type StepOutcome = {
  /** Parameters for the analytics event. */
  eventParams?: EventParams
  isSkip?: boolean
}

/** The props of every step. */
export type StepProps = { onNext: (outcome?: StepOutcome) => void }
