import { weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { DAYS_NAMES_LIST } from '@/core/dates/constants'
import { parseDate, today } from '@/core/dates/date'
import { getBackdatingTrackingLock } from '@/core/remote-config/selectors'
import type { CalendarProgressEntry } from './calendar-slice'

export const getActiveDay = (state: AppState) => state.calendar.activeDay
export const getIsFuture = (state: AppState) => state.calendar.isFuture
/** The progress of a day over all habits; undefined if it isn't loaded. */
export const getDayProgress = ({ calendar }: AppState, day: string): CalendarProgressEntry | undefined =>
  calendar.progress[day] ?? calendar.earlierProgress[day]
export const getHabitCalendarProgress = (state: AppState, { userHabitId }: { userHabitId: number }) =>
  state.calendar.habitProgress[userHabitId]

/** Memoised, so that the same day always gives the same object. */
const startOfDay = weakMapMemoize((day: string) => parseDate(day))

export const selectActiveDayMoment = (state: AppState) => startOfDay(getActiveDay(state))
/** Today at 00:00. Reads the clock on every call, so that it changes at midnight. */
export const selectTodayMoment = () => startOfDay(today())
export const selectActiveDayWeek = (state: AppState) => DAYS_NAMES_LIST[selectActiveDayMoment(state).getDay()]
export const selectActiveDayIsToday = (state: AppState) => getActiveDay(state) === today()
export const selectActiveDayIsFuture = (state: AppState) => getActiveDay(state) > today()
/** Remote parameters can forbid checking off on past days. */
export const selectIsActiveDayLocked = (state: AppState) =>
  getBackdatingTrackingLock(state) && !selectActiveDayIsToday(state)
