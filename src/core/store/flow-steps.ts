import type { AppDispatch, AppState } from '@/app/store/state'

type ReadOptions = {
  step: string
  getState: () => AppState
  /** Belongs to the step and is not stored. */
  itemState: Record<string, unknown>
  getLocalState: () => unknown
  setLocalState: (value: unknown) => void
}
export type FlowStepOptions = ReadOptions & { dispatch: AppDispatch }

/** What happens at each moment of one step. */
export type FlowStepConfig = {
  /** The step waits until this is true. It waits again if this becomes false while it is the current step. */
  canShow?: (options: ReadOptions) => boolean
  /** Asked as well, but only before the step begins. */
  canStart?: (options: ReadOptions) => boolean
  /** Asked when the step may start, and during the step when the app starts again or another screen is shown. */
  canSkip?: (options: ReadOptions) => boolean
  onStart?: (options: FlowStepOptions) => void
  /** Also called when the app starts again during the step. */
  onOpen?: (options: FlowStepOptions) => void
  onSkip?: (options: FlowStepOptions) => void
  onFinish?: (options: FlowStepOptions, result: unknown) => void
  onClose?: (options: FlowStepOptions, result: unknown, isFinished: boolean) => void
  state?: Record<string, unknown>
}

type StepCallback = (context: { getState: () => AppState; dispatch: AppDispatch; step: string }) => void

/** Called at the same moments of every step, after the step's own functions. */
export type StepCallbacks = {
  onStartStep?: StepCallback
  onOpenStep?: StepCallback
  onSkipStep?: StepCallback
  onFinishStep?: StepCallback
  onCloseStep?: StepCallback
}

type Context = Omit<FlowStepOptions, 'step' | 'itemState'>

/** Runs the functions of the steps. Stores nothing itself. */
export function createStepRunner(flow: Record<string, FlowStepConfig>, callbacks: StepCallbacks, context: Context) {
  const { getState, dispatch } = context
  const config = (step: string) => (flow[step] ??= {})
  const optionsOf = (step: string): FlowStepOptions => ({ ...context, step, itemState: (config(step).state ??= {}) })

  const canShow = (step: string) => config(step).canShow?.(optionsOf(step)) ?? true

  return {
    canShow,
    canStart: (step: string) => canShow(step) && (config(step).canStart?.(optionsOf(step)) ?? true),
    canSkip: (step: string) => config(step).canSkip?.(optionsOf(step)) ?? false,
    start(step: string) {
      config(step).onStart?.(optionsOf(step))
      callbacks.onStartStep?.({ dispatch, getState, step })
    },
    open(step: string) {
      config(step).onOpen?.(optionsOf(step))
      callbacks.onOpenStep?.({ dispatch, getState, step })
    },
    skip(step: string) {
      config(step).onSkip?.(optionsOf(step))
      callbacks.onSkipStep?.({ dispatch, getState, step })
    },
    finish(step: string, result: unknown) {
      config(step).onFinish?.(optionsOf(step), result)
      callbacks.onFinishStep?.({ dispatch, getState, step })
    },
    close(step: string, result: unknown, isFinished: boolean) {
      config(step).onClose?.(optionsOf(step), result, isFinished)
      callbacks.onCloseStep?.({ dispatch, getState, step })
    },
  }
}
