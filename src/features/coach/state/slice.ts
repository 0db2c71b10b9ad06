import type { UnknownAction } from '@reduxjs/toolkit'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

/** A message that shows for a while, for one user habit. */
export type CoachMessageItem = {
  userHabitId: number
  timeId: number
  dateStart: string
  dateEnd: string
  isFinish: boolean
}

export type SuperstoryBanner = {
  userHabitId: number | null
  superstoryId: number | null
  visibleLargeBubble: boolean
  hidden: boolean
  autoHidden: boolean
}

export const DEFAULT_SUPERSTORY_BANNER: SuperstoryBanner = {
  userHabitId: null,
  superstoryId: null,
  visibleLargeBubble: false,
  hidden: false,
  autoHidden: false,
}

export const initialCoachState = {
  finishLongTapTutorial: false,
  finishSwitchMode: false,
  finishTodayReflection: false,
  finishCheckProgress: false,
  finishOpenJourneyTutorial: false,
  finishFirstModuleTutorial: false,
  visibleOpenModalTrackHabitTutorial: false,
  visibleTrackHabitTutorial: false,
  canShowTodayReflection: false,
  visibleSmallMessages: true,
  /** Habits whose course message was turned small. */
  smallMessages: {} as Record<number, true>,
  superstoryBanner: DEFAULT_SUPERSTORY_BANNER,
  // Timed messages by user habit id.
  habitHook: {} as Record<number, CoachMessageItem>,
  reward: {} as Record<number, CoachMessageItem>,
  reflection: {} as Record<number, CoachMessageItem>,
  intention: {} as Record<number, CoachMessageItem>,
}
export type CoachState = typeof initialCoachState

const SET_FINISH_FIRST_MODULE_TUTORIAL = 'COACH/SET_FINISH_FIRST_MODULE_TUTORIAL'

export const setFinishFirstModuleTutorial = (payload: boolean) => ({ type: SET_FINISH_FIRST_MODULE_TUTORIAL, payload })

export function coachReducer(state = initialCoachState, action: UnknownAction): CoachState {
  switch (action.type) {
    case SET_FINISH_FIRST_MODULE_TUTORIAL:
      return { ...state, finishFirstModuleTutorial: action.payload as boolean }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
