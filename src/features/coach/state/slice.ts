/*
 * Keeps the coach's state in the Redux store: one-off flags, minimised course messages, one super
 * story banner and the timed messages of each habit. Reducers copy what they change instead of
 * writing to it, and some return the same state when there is nothing to change. A timed message
 * is stored as a whole item and later marked as finished, but not removed, because the rules for
 * new messages look at finished ones too.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'
import type { MentalCoachMessageType } from './constants'
import type { CoachMessageItem, SuperstoryBanner } from './records'

/**
 * The ids are null, so the first change for a real story and habit never matches and starts from
 * these values.
 */
const DEFAULT_SUPERSTORY_BANNER: SuperstoryBanner = {
  userHabitId: null,
  superstoryId: null,
  hidden: false,
  autoHidden: false,
}

/**
 * The keys also form the type of CoachState and the names that setFlag accepts, so a flag added
 * here is known to both.
 */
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

/**
 * Keyed by user habit id, so a new item replaces the habit's previous one of that kind.
 */
type MessageItems = Record<number, CoachMessageItem>

/** The coach's state. It belongs to the device and survives signing out. */
export type CoachState = typeof initialFlags & {
  /** Habits whose course message was minimised. */
  smallMessages: Record<number, true>
  superstoryBanner: SuperstoryBanner
} & Record<MentalCoachMessageType, MessageItems>

const initialState: CoachState = {
  ...initialFlags,
  smallMessages: {},
  superstoryBanner: DEFAULT_SUPERSTORY_BANNER,
  habitHook: {},
  reward: {},
  reflection: {},
  intention: {},
}

type OfBanner = { superstoryId: number; userHabitId: number }
type OfMessage = { type: MentalCoachMessageType; userHabitId: number }

/** A change for another story or habit resets the other fields. */
function changeBanner(banner: SuperstoryBanner, change: OfBanner & Partial<SuperstoryBanner>): SuperstoryBanner {
  // Both ids must match. With story 5 and habit 7 hidden, setting autoHidden for the same pair
  // keeps hidden true; setting it for story 6 starts again with hidden false.
  const isSame = banner.superstoryId === change.superstoryId && banner.userHabitId === change.userHabitId
  return { ...(isSame ? banner : DEFAULT_SUPERSTORY_BANNER), ...change }
}

/**
 * Builds the reducer for one flag. The payload is the new value, so the same action can set and
 * clear it.
 */
const setFlag =
  (flag: keyof typeof initialFlags) =>
  (state: CoachState, { payload }: PayloadAction<boolean>) => ({
    ...state,
    [flag]: payload,
  })

const setBanner = <Change extends Partial<SuperstoryBanner>>(
  state: CoachState,
  { payload }: PayloadAction<OfBanner & Change>,
) => ({ ...state, superstoryBanner: changeBanner(state.superstoryBanner, payload) })

const slice = createSlice({
  name: 'COACH',
  initialState,
  reducers: {
    SET_VISIBLE_SMALL_MESSAGES: setFlag('visibleSmallMessages'),
    SET_FINISH_SWITCH_MODE_TUTORIAL: setFlag('finishSwitchMode'),
    SET_FINISH_LONG_TAP_TUTORIAL: setFlag('finishLongTapTutorial'),
    SET_FINISH_TODAY_REFLECTION_TUTORIAL: setFlag('finishTodayReflection'),
    SET_FINISH_CHECK_PROGRESS_TUTORIAL: setFlag('finishCheckProgress'),
    SET_FINISH_OPEN_JOURNEY_TUTORIAL: setFlag('finishOpenJourneyTutorial'),
    SET_FINISH_FIRST_MODULE_TUTORIAL: setFlag('finishFirstModuleTutorial'),
    SET_VISIBLE_TRACK_HABIT_TUTORIAL: setFlag('visibleTrackHabitTutorial'),
    // Dispatched after each completed check, so returning the same state once the flag is set
    // avoids a needless change in the store.
    SET_CAN_SHOW_TODAY_REFLECTION: state =>
      state.canShowTodayReflection ? state : { ...state, canShowTodayReflection: true },
    // Minimising habit 7 adds the key 7, and the offered chapter tests only whether the key
    // exists. Storing false would therefore still count as minimised.
    SET_SMALL_MESSAGES: (state, { payload }: PayloadAction<number>) => ({
      ...state,
      smallMessages: { ...state.smallMessages, [payload]: true as const },
    }),
    SET_HIDDEN_BANNER: setBanner<{ hidden: boolean }>,
    SET_AUTO_HIDDEN_BANNER: setBanner<{ autoHidden: boolean }>,
    /** Opens a new window for a timed message; there is one of each kind for a habit. */
    SET_COACH_MESSAGE: (
      state,
      { payload: { type, params } }: PayloadAction<{ type: MentalCoachMessageType; params: CoachMessageItem }>,
    ) => ({ ...state, [type]: { ...state[type], [params.userHabitId]: params } }),
    // The item stays with its dates, because a reward finished today must block another for the
    // same slot, and the intention message waits for a reflection finished today.
    FINISH_COACH_MESSAGE: (state, { payload: { type, userHabitId } }: PayloadAction<OfMessage>) => {
      // A journal entry dispatches this even if the coach never asked for one, so a missing item
      // leaves the state as it is.
      const item = state[type][userHabitId]
      return item ? { ...state, [type]: { ...state[type], [userHabitId]: { ...item, isFinish: true } } } : state
    },
    CLEAR_COACH_STATE: () => initialState,
  },
})
export const coachReducer = prepareReducer(slice.reducer)
export const {
  SET_VISIBLE_SMALL_MESSAGES: setVisibleSmallMessage,
  SET_FINISH_SWITCH_MODE_TUTORIAL: setFinishSwitchModeTutorial,
  SET_FINISH_LONG_TAP_TUTORIAL: setFinishLongTapTutorial,
  SET_FINISH_TODAY_REFLECTION_TUTORIAL: setFinishTodayReflectionTutorial,
  SET_FINISH_CHECK_PROGRESS_TUTORIAL: setFinishCheckProgressTutorial,
  SET_FINISH_OPEN_JOURNEY_TUTORIAL: setFinishOpenJourneyTutorial,
  SET_FINISH_FIRST_MODULE_TUTORIAL: setFinishFirstModuleTutorial,
  SET_VISIBLE_TRACK_HABIT_TUTORIAL: setVisibleTrackHabitTutorialAC,
  SET_CAN_SHOW_TODAY_REFLECTION: setCanShowTodayReflection,
  SET_SMALL_MESSAGES: setSmallMessage,
  SET_HIDDEN_BANNER: setHiddenBanner,
  SET_AUTO_HIDDEN_BANNER: setAutoHiddenBanner,
  SET_COACH_MESSAGE: setCoachMessage,
  FINISH_COACH_MESSAGE: finishCoachMessage,
  CLEAR_COACH_STATE: clearCoachState,
} = slice.actions
