import type { AppAction } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { MentalCoachMessageType } from './constants'
import type { CoachMessageItem, SuperstoryBanner } from './records'

export const DEFAULT_SUPERSTORY_BANNER: SuperstoryBanner = {
  userHabitId: null,
  superstoryId: null,
  visibleLargeBubble: false,
  hidden: false,
  autoHidden: false,
}

const initialFlags = {
  finishLongTapTutorial: false,
  finishSwitchMode: false,
  finishTodayReflection: false,
  finishCheckProgress: false,
  finishOpenJourneyTutorial: false,
  finishFirstModuleTutorial: false,
  visibleTrackHabitTutorial: false,
  /** A habit was checked off at least once, so the tip about the journal may be shown. */
  canShowTodayReflection: false,
  visibleSmallMessages: true,
}

type MessageItems = Record<number, CoachMessageItem>

/** The coach's state. It belongs to the device and survives signing out. */
export type CoachState = typeof initialFlags & {
  /** Habits whose course message was minimised. */
  smallMessages: Record<number, true>
  superstoryBanner: SuperstoryBanner
} & Record<MentalCoachMessageType, MessageItems>

const initialCoachState: CoachState = {
  ...initialFlags,
  smallMessages: {},
  superstoryBanner: DEFAULT_SUPERSTORY_BANNER,
  habitHook: {},
  reward: {},
  reflection: {},
  intention: {},
}

const COACH_ACTIONS_TYPES = {
  SET_SMALL_MESSAGES: 'COACH/SET_SMALL_MESSAGES',
  SET_VISIBLE_SMALL_MESSAGES: 'COACH/SET_VISIBLE_SMALL_MESSAGES',
  SET_CAN_SHOW_TODAY_REFLECTION: 'COACH/SET_CAN_SHOW_TODAY_REFLECTION',
  SET_FINISH_SWITCH_MODE_TUTORIAL: 'COACH/SET_FINISH_SWITCH_MODE_TUTORIAL',
  SET_FINISH_LONG_TAP_TUTORIAL: 'COACH/SET_FINISH_LONG_TAP_TUTORIAL',
  SET_FINISH_TODAY_REFLECTION_TUTORIAL: 'COACH/SET_FINISH_TODAY_REFLECTION_TUTORIAL',
  SET_FINISH_CHECK_PROGRESS_TUTORIAL: 'COACH/SET_FINISH_CHECK_PROGRESS_TUTORIAL',
  SET_FINISH_OPEN_JOURNEY_TUTORIAL: 'COACH/SET_FINISH_OPEN_JOURNEY_TUTORIAL',
  SET_FINISH_FIRST_MODULE_TUTORIAL: 'COACH/SET_FINISH_FIRST_MODULE_TUTORIAL',
  SET_VISIBLE_TRACK_HABIT_TUTORIAL: 'COACH/SET_VISIBLE_TRACK_HABIT_TUTORIAL',
  SET_VISIBLE_LARGE_MESSAGE: 'COACH/SET_VISIBLE_LARGE_MESSAGE',
  SET_HIDDEN_BANNER: 'COACH/SET_HIDDEN_BANNER',
  SET_AUTO_HIDDEN_BANNER: 'COACH/SET_AUTO_HIDDEN_BANNER',
  SET_COACH_MESSAGE: 'COACH/SET_COACH_MESSAGE',
  FINISH_COACH_MESSAGE: 'COACH/FINISH_COACH_MESSAGE',
  CLEAR_COACH_STATE: 'COACH/CLEAR_COACH_STATE',
} as const

const T = COACH_ACTIONS_TYPES

/** Actions that only set a flag. */
const FLAGS_BY_ACTION: Partial<Record<string, keyof typeof initialFlags>> = {
  [T.SET_VISIBLE_SMALL_MESSAGES]: 'visibleSmallMessages',
  [T.SET_FINISH_SWITCH_MODE_TUTORIAL]: 'finishSwitchMode',
  [T.SET_FINISH_LONG_TAP_TUTORIAL]: 'finishLongTapTutorial',
  [T.SET_FINISH_TODAY_REFLECTION_TUTORIAL]: 'finishTodayReflection',
  [T.SET_FINISH_CHECK_PROGRESS_TUTORIAL]: 'finishCheckProgress',
  [T.SET_FINISH_OPEN_JOURNEY_TUTORIAL]: 'finishOpenJourneyTutorial',
  [T.SET_FINISH_FIRST_MODULE_TUTORIAL]: 'finishFirstModuleTutorial',
  [T.SET_VISIBLE_TRACK_HABIT_TUTORIAL]: 'visibleTrackHabitTutorial',
}

type OfBanner = { superstoryId: number; userHabitId: number }
type OfMessage = { type: MentalCoachMessageType; userHabitId: number }

export function coachReducer(state = initialCoachState, { type, payload }: AppAction): CoachState {
  switch (type) {
    case T.SET_SMALL_MESSAGES:
      return { ...state, smallMessages: { ...state.smallMessages, [payload as number]: true } }
    case T.SET_CAN_SHOW_TODAY_REFLECTION:
      return state.canShowTodayReflection ? state : { ...state, canShowTodayReflection: true }
    case T.SET_VISIBLE_LARGE_MESSAGE:
    case T.SET_HIDDEN_BANNER:
    case T.SET_AUTO_HIDDEN_BANNER:
      return { ...state, superstoryBanner: changeBanner(state.superstoryBanner, payload as OfBanner) }
    case T.SET_COACH_MESSAGE: {
      const { type: kind, params } = payload as { type: MentalCoachMessageType; params: CoachMessageItem }
      return { ...state, [kind]: { ...state[kind], [params.userHabitId]: params } }
    }
    case T.FINISH_COACH_MESSAGE: {
      const { type: kind, userHabitId } = payload as OfMessage
      const item = state[kind][userHabitId]
      return item ? { ...state, [kind]: { ...state[kind], [userHabitId]: { ...item, isFinish: true } } } : state
    }
    case T.CLEAR_COACH_STATE:
      return initialCoachState
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default: {
      const flag = FLAGS_BY_ACTION[type]
      return flag ? { ...state, [flag]: payload as boolean } : state
    }
  }
}

/** A change for another story or habit resets the other fields. */
function changeBanner(banner: SuperstoryBanner, change: OfBanner & Partial<SuperstoryBanner>): SuperstoryBanner {
  const isSame = banner.superstoryId === change.superstoryId && banner.userHabitId === change.userHabitId
  return { ...(isSame ? banner : DEFAULT_SUPERSTORY_BANNER), ...change }
}

const createFlagAction = (type: keyof typeof T) => (payload: boolean) => ({ type: T[type], payload })

export const setVisibleSmallMessage = createFlagAction('SET_VISIBLE_SMALL_MESSAGES')
export const setFinishSwitchModeTutorial = createFlagAction('SET_FINISH_SWITCH_MODE_TUTORIAL')
export const setFinishLongTapTutorial = createFlagAction('SET_FINISH_LONG_TAP_TUTORIAL')
export const setFinishTodayReflectionTutorial = createFlagAction('SET_FINISH_TODAY_REFLECTION_TUTORIAL')
export const setFinishCheckProgressTutorial = createFlagAction('SET_FINISH_CHECK_PROGRESS_TUTORIAL')
export const setFinishOpenJourneyTutorial = createFlagAction('SET_FINISH_OPEN_JOURNEY_TUTORIAL')
export const setFinishFirstModuleTutorial = createFlagAction('SET_FINISH_FIRST_MODULE_TUTORIAL')
export const setVisibleTrackHabitTutorialAC = createFlagAction('SET_VISIBLE_TRACK_HABIT_TUTORIAL')

export const setSmallMessage = (userHabitId: number) => ({ type: T.SET_SMALL_MESSAGES, payload: userHabitId })
export const setCanShowTodayReflection = () => ({ type: T.SET_CAN_SHOW_TODAY_REFLECTION })

export const setVisibleLargeMessage = ({ visible, ...of }: OfBanner & { visible: boolean }) => ({
  type: T.SET_VISIBLE_LARGE_MESSAGE,
  payload: { ...of, visibleLargeBubble: visible },
})
export const setHiddenBanner = (payload: OfBanner & { hidden: boolean }) => ({ type: T.SET_HIDDEN_BANNER, payload })
export const setAutoHiddenBanner = (payload: OfBanner & { autoHidden: boolean }) => ({
  type: T.SET_AUTO_HIDDEN_BANNER,
  payload,
})

/** Opens a new window for a timed message; there is one of each kind for a habit. */
export const setCoachMessage = (payload: { type: MentalCoachMessageType; params: CoachMessageItem }) => ({
  type: T.SET_COACH_MESSAGE,
  payload,
})
export const finishCoachMessage = (payload: OfMessage) => ({ type: T.FINISH_COACH_MESSAGE, payload })
export const clearCoachState = () => ({ type: T.CLEAR_COACH_STATE })
