import type { AppDispatch, AppState } from '@/app/store/state'
import { FLOW_ACTIONS_TYPES, readSteps, STATUS_STEP, type FlowState } from './flow-state'

type ReadOptions = {
  step: string
  getState: () => AppState
  /** Belongs to the step and is not stored. */
  itemState: Record<string, unknown>
  getLocalState: () => unknown
  setLocalState: (value: unknown) => void
}
export type FlowStepOptions = ReadOptions & { dispatch: AppDispatch }

export type FlowStepConfig = {
  canStart?: (options: ReadOptions) => boolean
  canSkip?: (options: ReadOptions) => boolean
  onStart?: (options: FlowStepOptions) => void
  onOpen?: (options: FlowStepOptions) => void
  onSkip?: (options: FlowStepOptions) => void
  onFinish?: (options: FlowStepOptions, result: unknown) => void
  onClose?: (options: FlowStepOptions, result: unknown, isFinished: boolean) => void
  state?: Record<string, unknown>
}

type Store = { getState: () => AppState; dispatch: AppDispatch; subscribe: (listener: () => void) => () => void }
type FlowCallback = (context: { getState: () => AppState; dispatch: AppDispatch }) => void
type StepCallback = (context: { getState: () => AppState; dispatch: AppDispatch; step: string }) => void

type FlowManagerOptions = {
  flow: Record<string, FlowStepConfig>
  /** Where the flow's slice stands in the store; its action types begin with it. */
  reducerName: string
  store: Store
  onStartFlow?: FlowCallback
  onFinishFlow?: FlowCallback
  onStartStep?: StepCallback
  onOpenStep?: StepCallback
  onSkipStep?: StepCallback
  onFinishStep?: StepCallback
  onCloseStep?: StepCallback
  onChangeStep?: (context: { getState: () => AppState; dispatch: AppDispatch; newStep: string }) => void
}

export type FlowManager = ReturnType<ReturnType<typeof createFlowManage>>

/**
 * Runs the steps of a flow one after another. After every change of the store it checks whether the next step can
 * start, so a step that waits for something in the store starts by itself.
 */
export const createFlowManage = () => (options: FlowManagerOptions) => {
  const { flow, reducerName, store } = options
  const { dispatch, getState } = store
  let isDestroyed = false
  let lastSeenStep: string | null = null

  const read = () => (getState() as unknown as Record<string, FlowState>)[reducerName]
  const steps = () => (isDestroyed ? { current: null, next: null, previous: null } : readSteps(read()))
  const change = (type: keyof typeof FLOW_ACTIONS_TYPES, payload?: unknown) =>
    dispatch({ type: `${reducerName}/${type}`, payload })
  const setStatus = (step: string, status: string) => change('SET_STATUS', { step, status })

  const optionsOf = (step: string): FlowStepOptions => ({
    step,
    getState,
    dispatch,
    itemState: (config(step).state ??= {}),
    getLocalState: () => read().localState,
    setLocalState: value => void change('SET_LOCAL_STATE', value),
  })
  const config = (step: string) => (flow[step] ??= {})

  const start = (step: string) => {
    config(step).onStart?.(optionsOf(step))
    options.onStartStep?.({ dispatch, getState, step })
  }
  const open = (step: string) => {
    config(step).onOpen?.(optionsOf(step))
    options.onOpenStep?.({ dispatch, getState, step })
  }
  const skip = (step: string) => {
    config(step).onSkip?.(optionsOf(step))
    options.onSkipStep?.({ dispatch, getState, step })
  }
  const close = (step: string, result: unknown, isFinished: boolean) => {
    config(step).onClose?.(optionsOf(step), result, isFinished)
    options.onCloseStep?.({ dispatch, getState, step })
  }

  function advance() {
    const state = read()
    if (!state.isStarted || state.isFinished || !state.flow.length) return
    const { current, next } = readSteps(state)
    if (current) return noticeStep(current)
    if (next && (config(next).canStart?.(optionsOf(next)) ?? true)) return enter(next)
    if (
      state.flow.every(step => state.statuses[step] === STATUS_STEP.FINISH || state.statuses[step] === STATUS_STEP.SKIP)
    ) {
      change('FINISH')
      options.onFinishFlow?.({ dispatch, getState })
    }
  }

  function noticeStep(step: string) {
    const isChange = lastSeenStep !== null && lastSeenStep !== step
    lastSeenStep = step
    if (isChange) options.onChangeStep?.({ dispatch, getState, newStep: step })
  }

  function enter(step: string) {
    if (isNeedless(step)) {
      skip(step)
      setStatus(step, STATUS_STEP.SKIP)
    } else {
      start(step)
      open(step)
      setStatus(step, STATUS_STEP.CURRENT)
    }
  }

  const startNextStep = withoutOverlap(advance)
  const unsubscribe = store.subscribe(startNextStep)

  function leaveOut(step: string) {
    close(step, null, false)
    skip(step)
    setStatus(step, STATUS_STEP.SKIP)
  }
  /** The person may already have done what the step asks, before a restart or elsewhere in the app. */
  const isNeedless = (step: string) => config(step).canSkip?.(optionsOf(step)) ?? false

  return {
    init(newSteps: string[]) {
      const { current } = steps()
      if (read().isStarted) {
        if (current && isNeedless(current)) leaveOut(current)
        else if (current) open(current)
      } else if (newSteps.length) {
        options.onStartFlow?.({ dispatch, getState })
        change('SET_FLOW', newSteps)
      }
    },

    destroy() {
      unsubscribe()
      isDestroyed = true
    },

    reset: () => void change('RESET'),

    /** Finishes the current step. If `step` is given, only that one: the caller may be open for another reason. */
    finishCurrStep(step: string | null = null, result: unknown = null) {
      const { current } = steps()
      if (!current || (step !== null && step !== current)) return false
      config(current).onFinish?.(optionsOf(current), result)
      options.onFinishStep?.({ dispatch, getState, step: current })
      close(current, result, true)
      setStatus(current, STATUS_STEP.FINISH)
      return true
    },

    /** Skips the current step: its content is missing, or the person has left it. */
    skipCurrStep(step: string) {
      if (steps().current !== step) return false
      leaveOut(step)
      return true
    },

    /** For changes outside the store on which a step waits. */
    goOn() {
      const { current } = steps()
      if (current && isNeedless(current)) leaveOut(current)
      else startNextStep()
    },

    toPrevStep(step: string | null = null) {
      const { current, previous } = steps()
      if (!current || !previous || (step !== null && step !== current)) return
      close(current, null, false)
      start(previous)
      open(previous)
      change('SET_STATUSES', { [previous]: STATUS_STEP.CURRENT, [current]: null })
    },

    getCurrStep: () => steps().current,
    getNextStep: () => steps().next,
    getPrevStep: () => steps().previous,

    finishFlow() {
      if (!read().isStarted) {
        options.onStartFlow?.({ dispatch, getState })
        change('SET_FLOW', [])
      }
      const { current } = readSteps(read())
      if (current) close(current, null, false)
      change('FINISH')
      options.onFinishFlow?.({ dispatch, getState })
    },
  }
}

/**
 * A call during a run starts another run after it, so that no run sees a half-finished change. An error is logged and
 * not thrown, because the caller may be any code that changes the store.
 */
function withoutOverlap(run: () => void) {
  let isRunning = false
  let mustRunAgain = false
  return () => {
    mustRunAgain = true
    if (isRunning) return
    isRunning = true
    try {
      while (mustRunAgain) {
        mustRunAgain = false
        run()
      }
    } catch (error) {
      console.warn('A step of a flow failed', error)
    } finally {
      isRunning = false
    }
  }
}
