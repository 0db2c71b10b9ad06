import { ROOT_ACTIONS_TYPES } from './root-actions'
import type { AppAction } from '@/app/store/state'

export const STATUS_STEP = { CURRENT: 'current', FINISH: 'finish', SKIP: 'skip' } as const
type StepStatus = (typeof STATUS_STEP)[keyof typeof STATUS_STEP]

/** The progress of a guided sequence of steps. A step without a status has not run yet. */
export type FlowState = {
  isStarted: boolean
  isFinished: boolean
  flow: string[]
  statuses: Record<string, StepStatus | null>
  localState: unknown
}

export const FLOW_ACTIONS_TYPES = {
  SET_FLOW: 'SET_FLOW',
  SET_STATUS: 'SET_STATUS',
  SET_STATUSES: 'SET_STATUSES',
  SET_LOCAL_STATE: 'SET_LOCAL_STATE',
  FINISH: 'FINISH',
  RESET: 'RESET',
} as const

type ExtraReducers = Record<string, (state: FlowState, action: AppAction) => FlowState>

/** Creates the slice of one flow. Its action types begin with the flow's name, so that there can be several flows. */
export const createStoreFlowManager =
  (initialLocalState: unknown = null) =>
  (name: string, extraReducers: ExtraReducers = {}) => {
    const initial: FlowState = {
      isStarted: false,
      isFinished: false,
      flow: [],
      statuses: {},
      localState: initialLocalState,
    }
    const reducer = (state: FlowState = initial, action: AppAction): FlowState => {
      const extra = Object.hasOwn(extraReducers, action.type) ? extraReducers[action.type] : undefined
      if (extra) return extra(state, action)
      return action.type.startsWith(`${name}/`)
        ? change(state, action.type.slice(name.length + 1), action.payload, initial)
        : state
    }
    return { name, reducer }
  }

function change(state: FlowState, type: string, payload: unknown, initial: FlowState): FlowState {
  switch (type) {
    case FLOW_ACTIONS_TYPES.SET_FLOW:
      return { ...state, flow: payload as string[], isStarted: true }
    case FLOW_ACTIONS_TYPES.SET_STATUS: {
      const { step, status } = payload as { step: string; status: StepStatus }
      return { ...state, statuses: { ...state.statuses, [step]: status } }
    }
    case FLOW_ACTIONS_TYPES.SET_STATUSES:
      return { ...state, statuses: { ...state.statuses, ...(payload as FlowState['statuses']) } }
    case FLOW_ACTIONS_TYPES.SET_LOCAL_STATE:
      return { ...state, localState: payload }
    case FLOW_ACTIONS_TYPES.FINISH:
      return { ...state, isFinished: true }
    case FLOW_ACTIONS_TYPES.RESET:
      return initial
    default:
      return state
  }
}

/** Lets a flow's slice handle "ROOT/MIGRATION" like all others. */
export const copyOnMigration: ExtraReducers = { [ROOT_ACTIONS_TYPES.MIGRATION]: state => ({ ...state }) }

type Steps = { current: string | null; next: string | null; previous: string | null }

export function readSteps({ isStarted, isFinished, flow, statuses }: FlowState): Steps {
  if (!isStarted || isFinished || !flow.length) return { current: null, next: null, previous: null }
  return {
    current: flow.find(step => statuses[step] === STATUS_STEP.CURRENT) ?? null,
    next: flow.find(step => !statuses[step]) ?? null,
    previous: flow.findLast(step => statuses[step] === STATUS_STEP.FINISH) ?? null,
  }
}
