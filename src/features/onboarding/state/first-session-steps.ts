/**
 * Names the steps of the guided first session and the groups they are configured in.
 * `selectFirstSessionFlow` expands the local groups first and then the remote ones, so the order
 * inside each list is the order of the session.
 */
export const FIRST_SESSION_FLOW_STEPS = {
  START: 'start',
  SELECT_PRESET: 'select_preset',
  SELECT_LIST: 'select_list',
  SETUP: 'setup',
  ACT: 'act',
  TRACK_LIST: 'track_list',
  TRACK_MODAL_AND_REWARD: 'track_modal_and_reward',
  MILESTONE: 'milestone',
  GOAL: 'goal',
  PROMISE: 'promise',
  COACH_1: 'coach_1',
  COACH_2: 'coach_2',
  COACH_3: 'coach_3',
} as const
export type FirstSessionStep = (typeof FIRST_SESSION_FLOW_STEPS)[keyof typeof FIRST_SESSION_FLOW_STEPS]

/** Groups that always come first. */
export const FIRST_SESSION_FLOW_STEPS_LOCAL = { START: 'start', SELECT: 'select' } as const

const S = FIRST_SESSION_FLOW_STEPS

/**
 * `select` expands to two steps, the proposal and then the list, so the flow begins `start`,
 * `select_preset`, `select_list`.
 */
export const LOCAL_TO_FIRST_FLOW_STEPS: Record<string, FirstSessionStep[]> = {
  start: [S.START],
  select: [S.SELECT_PRESET, S.SELECT_LIST],
}
/**
 * The keys come from the remote configuration, which can name a group that has no entry here. The
 * selector therefore checks for an own key before it reads the list.
 */
export const REMOTE_TO_FIRST_FLOW_STEPS: Record<string, FirstSessionStep[]> = {
  setup: [S.SETUP],
  act: [S.ACT],
  track: [S.TRACK_LIST, S.TRACK_MODAL_AND_REWARD],
  milestone: [S.MILESTONE],
  goal: [S.GOAL],
  promise: [S.PROMISE],
  coach: [S.COACH_1, S.COACH_2, S.COACH_3],
}

export const LOCAL_FIRST_SESSION_FLOW = [FIRST_SESSION_FLOW_STEPS_LOCAL.START, FIRST_SESSION_FLOW_STEPS_LOCAL.SELECT]

/** The flow's key in the store and in persisted state, and the prefix of its action types. */
export const FIRST_SESSION_STORE_NAME = 'firstSession[FLOW]'
