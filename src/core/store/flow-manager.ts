import type { AppDispatch, AppState, AppStore } from '@/app/store/state'
import { FLOW_ACTIONS_TYPES, readSteps, STATUS_STEP, type FlowState } from './flow-state'
import { createStepRunner, type FlowStepConfig, type StepCallbacks } from './flow-steps'
import { withoutOverlap } from './without-overlap'

type FlowCallback = (context: { getState: () => AppState; dispatch: AppDispatch }) => void

type FlowManagerOptions = StepCallbacks & {
  flow: Record<string, FlowStepConfig>
  /** Where the flow's slice stands in the store; its action types begin with it. */
  reducerName: string
  store: AppStore
  onStartFlow?: FlowCallback
  onFinishFlow?: FlowCallback
  onChangeStep?: (context: { getState: () => AppState; dispatch: AppDispatch; newStep: string }) => void
}

export type FlowManager = ReturnType<ReturnType<typeof createFlowManage>>

/**
 * Runs the steps of a flow one after another. After every change of the store it checks whether the next step can
 * start, so a step that waits for something in the store starts by itself. A current step that can no longer be shown
 * waits again.
 */
export const createFlowManage = () => (options: FlowManagerOptions) => {
  const { reducerName, store } = options
  const { dispatch, getState } = store
  let isDestroyed = false
  let lastSeenStep: string | null = null

  const readFlow = () => (getState() as unknown as Record<string, FlowState>)[reducerName]
  const readOwnSteps = () => (isDestroyed ? { current: null, next: null, previous: null } : readSteps(readFlow()))
  const change = (type: keyof typeof FLOW_ACTIONS_TYPES, payload?: unknown) =>
    dispatch({ type: `${reducerName}/${type}`, payload })
  const setStatus = (step: string, status: string | null) => change('SET_STATUS', { step, status })

  const steps = createStepRunner(options.flow, options, {
    getState,
    dispatch,
    getLocalState: () => readFlow().localState,
    setLocalState: value => void change('SET_LOCAL_STATE', value),
  })

  function startFlow(names: string[]) {
    options.onStartFlow?.({ dispatch, getState })
    change('SET_FLOW', names)
  }
  function endFlow() {
    change('FINISH')
    options.onFinishFlow?.({ dispatch, getState })
  }

  /** Does one thing at a time: each changes the store, and that calls it again. */
  function advance() {
    const state = readFlow()
    if (!state.isStarted || state.isFinished || !state.flow.length) return
    const { current, next } = readSteps(state)
    if (current && !steps.canShow(current)) putBack(current)
    else if (current) reportChange(current)
    else if (next && steps.canStart(next)) enter(next)
    else if (!next) endFlow()
  }
  const startNextStep = withoutOverlap(advance)
  const unsubscribe = store.subscribe(startNextStep)

  function reportChange(step: string) {
    const isChange = lastSeenStep !== null && lastSeenStep !== step
    lastSeenStep = step
    if (isChange) options.onChangeStep?.({ dispatch, getState, newStep: step })
  }

  function enter(step: string) {
    if (steps.canSkip(step)) {
      steps.skip(step)
      setStatus(step, STATUS_STEP.SKIP)
    } else {
      steps.start(step)
      steps.open(step)
      setStatus(step, STATUS_STEP.CURRENT)
    }
  }

  function putBack(step: string) {
    steps.close(step, null, false)
    setStatus(step, null)
  }

  function skipOpenStep(step: string) {
    steps.close(step, null, false)
    steps.skip(step)
    setStatus(step, STATUS_STEP.SKIP)
  }

  /** For changes outside the store, such as another screen. */
  function goOn() {
    const { current } = readOwnSteps()
    // The person may have done what the step asks elsewhere in the app.
    if (current && steps.canSkip(current)) skipOpenStep(current)
    else startNextStep()
  }

  return {
    init(names: string[]) {
      const { current } = readOwnSteps()
      if (readFlow().isStarted) goOn()
      else if (names.length) startFlow(names)
      // The step that was current before a restart is shown again.
      if (current && readOwnSteps().current === current) steps.open(current)
    },

    destroy() {
      unsubscribe()
      isDestroyed = true
    },

    reset: () => void change('RESET'),

    /** Finishes the current step. If `step` is given, only that one: the caller may be open for another reason. */
    finishCurrStep(step: string | null = null, result: unknown = null) {
      const { current } = readOwnSteps()
      if (!current || (step !== null && step !== current)) return false
      steps.finish(current, result)
      steps.close(current, result, true)
      setStatus(current, STATUS_STEP.FINISH)
      return true
    },

    /** Skips the current step: its content is missing, or the person has left it. */
    skipCurrStep(step: string) {
      if (readOwnSteps().current !== step) return false
      skipOpenStep(step)
      return true
    },

    goOn,

    toPrevStep(step: string | null = null) {
      const { current, previous } = readOwnSteps()
      if (!current || !previous || (step !== null && step !== current)) return
      steps.close(current, null, false)
      steps.start(previous)
      steps.open(previous)
      change('SET_STATUSES', { [previous]: STATUS_STEP.CURRENT, [current]: null })
    },

    getCurrStep: () => readOwnSteps().current,
    getNextStep: () => readOwnSteps().next,
    getPrevStep: () => readOwnSteps().previous,

    finishFlow() {
      if (!readFlow().isStarted) startFlow([])
      const { current } = readSteps(readFlow())
      if (current) steps.close(current, null, false)
      endFlow()
    },
  }
}
