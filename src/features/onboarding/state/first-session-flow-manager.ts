import type { FlowManager } from '@/core/store/flow-manager'
import type { FirstSessionStep } from './first-session-steps'

type Guide = Pick<FlowManager, 'init' | 'goOn' | 'finishCurrStep' | 'skipCurrStep' | 'toPrevStep' | 'finishFlow'> & {
  restart: FlowManager['init']
}

let guide: Guide | undefined

/** The steps open screens of every feature, so the whole app hands over the one who leads through them. */
export function setFirstSessionGuide(given: Guide) {
  guide = given
}

/** The guided first session. Screens tell it when the person has done what a step asks. */
export const firstSessionFlowManager = {
  /** Begins the session, or opens its current step once more. */
  init: (steps: FirstSessionStep[]) => guide?.init(steps),
  /** Whenever the person is back on Today: steps about it begin only there. */
  goOn: () => guide?.goOn(),
  /** False when another step is the current one; then nothing happens. */
  finishCurrStep: (step: FirstSessionStep, result: unknown = null) => guide?.finishCurrStep(step, result) ?? false,
  /** For a step that cannot be done, so that nobody waits for it: its tip has nothing to point at, its screen was left. */
  skipCurrStep: (step: FirstSessionStep) => guide?.skipCurrStep(step) ?? false,
  toPrevStep: () => guide?.toPrevStep(),
  finishFlow: () => guide?.finishFlow(),
  /** Begins anew whatever the person has done before. */
  restart: (steps: FirstSessionStep[]) => guide?.restart(steps),
}
