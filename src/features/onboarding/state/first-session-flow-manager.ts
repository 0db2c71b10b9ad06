import type { FlowManager } from '@/core/store/flow-manager'
import type { FirstSessionStep } from './first-session-steps'

type Guide = Pick<FlowManager, 'init' | 'goOn' | 'finishCurrStep' | 'skipCurrStep' | 'toPrevStep' | 'finishFlow'> & {
  restart: FlowManager['init']
}

let createGuide: (() => Guide) | undefined
let created: Guide | undefined

/** The steps open screens of all features, so `app` provides the implementation. It is created when first needed. */
export function setFirstSessionGuide(create: () => Guide) {
  createGuide = create
  created = undefined
}

const guide = () => (created ??= createGuide?.())

/** The guided first session. Screens report here when the person has completed a step. */
export const firstSessionFlowManager = {
  /** Starts the session, or resumes its current step. */
  init: (steps: FirstSessionStep[]) => guide()?.init(steps),
  /** Called when Today gets or loses the focus, because steps about it start only there. */
  goOn: () => guide()?.goOn(),
  /** Returns false, and does nothing, if it isn't the current step. */
  finishCurrStep: (step: FirstSessionStep, result: unknown = null) => guide()?.finishCurrStep(step, result) ?? false,
  /** Skips a step that can't be completed, because its target is missing or its screen was closed. */
  skipCurrStep: (step: FirstSessionStep) => guide()?.skipCurrStep(step) ?? false,
  /** Goes back one step. If `step` is given, only from that one. */
  toPrevStep: (step?: FirstSessionStep) => guide()?.toPrevStep(step),
  finishFlow: () => guide()?.finishFlow(),
  /** Restarts the session regardless of earlier progress. */
  restart: (steps: FirstSessionStep[]) => guide()?.restart(steps),
}
