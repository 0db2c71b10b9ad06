import type { EventParams } from '@/core/analytics/hub'

/** How a step was left. */
export type StepOutcome = {
  /** For the event that records it. */
  eventParams?: EventParams
  isSkip?: boolean
}

/** All that a step gets: the way to the next one. */
export type StepProps = { onNext: (outcome?: StepOutcome) => void }
