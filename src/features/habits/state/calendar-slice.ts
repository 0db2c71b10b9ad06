import type { UnknownAction } from '@reduxjs/toolkit'
import { today } from '@/core/dates/date'
import { archiveRecentDays } from '@/core/store/days'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

export type CalendarProgressEntry = {
  date: string
  /** From 0 (nothing done) to 1 (all done); null if the back end returned nothing for the date. */
  progress: number | null
}

export type CalendarProgress = Record<string, CalendarProgressEntry>

type CalendarState = {
  /** The day shown on Today. */
  activeDay: string
  isFuture: boolean
  /** The progress over all habits. Missing dates aren't loaded or are in `earlierProgress`. */
  progress: CalendarProgress
  earlierProgress: CalendarProgress
  habitProgress: Record<number, CalendarProgress>
}

/** A function, because the state begins anew whenever somebody signs in or out, maybe days after the start. */
const initialCalendarState = (): CalendarState => ({
  activeDay: today(),
  isFuture: false,
  progress: {},
  earlierProgress: {},
  habitProgress: {},
})

const calendarActionTypes = {
  SET_ACTIVE_DAY: 'CALENDAR/SET_ACTIVE_DAY',
  SET_PROGRESS: 'CALENDAR/SET_PROGRESS',
  SET_HABIT_PROGRESS: 'CALENDAR/SET_HABIT_PROGRESS',
} as const

export const setActiveDay = (payload: string) => ({ type: calendarActionTypes.SET_ACTIVE_DAY, payload })
export const setProgress = (payload: CalendarProgress) => ({ type: calendarActionTypes.SET_PROGRESS, payload })
export const setHabitProgress = (payload: { userHabitId: number; progress: CalendarProgress }) => ({
  type: calendarActionTypes.SET_HABIT_PROGRESS,
  payload,
})

type CalendarAction =
  | ReturnType<typeof setActiveDay | typeof setProgress | typeof setHabitProgress>
  | { type: typeof ROOT_ACTIONS_TYPES.MIGRATION }

export function calendarReducer(state = initialCalendarState(), anyAction: UnknownAction): CalendarState {
  const action = anyAction as CalendarAction
  switch (action.type) {
    case calendarActionTypes.SET_ACTIVE_DAY:
      return { ...state, activeDay: action.payload, isFuture: action.payload > today() }
    case calendarActionTypes.SET_PROGRESS: {
      const [recent, earlierProgress] = archiveRecentDays(state.progress, state.earlierProgress)
      const progress = mergeChanges(recent, action.payload)
      return progress === state.progress ? state : { ...state, progress, earlierProgress }
    }
    case calendarActionTypes.SET_HABIT_PROGRESS: {
      const { userHabitId, progress } = action.payload
      const held = state.habitProgress[userHabitId]
      const ofHabit = mergeChanges(held ?? {}, progress)
      return ofHabit === held ? state : { ...state, habitProgress: { ...state.habitProgress, [userHabitId]: ofHabit } }
    }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
