import { weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { parseDate, today, weekdayOf } from '@/core/dates/date'

export const getActiveDay = (state: AppState) => state.calendar.activeDay
export const getIsFuture = (state: AppState) => state.calendar.isFuture
export const getCalendarProgress = (state: AppState) => state.calendar.progress
export const getHabitCalendarProgress = (state: AppState, { userHabitId }: { userHabitId: number }) =>
  state.calendar.habitProgress[userHabitId]

/** One date value for each day, so that who reads it sees no change within the day. */
const startOfDay = weakMapMemoize((day: string) => parseDate(day))

export const selectActiveDayMoment = (state: AppState) => startOfDay(getActiveDay(state))
/** Today at 00:00. Needs no state; the clock is asked each time, so that an app open at midnight follows. */
export const selectTodayMoment = () => startOfDay(today())
export const selectActiveDayWeek = (state: AppState) => weekdayOf(getActiveDay(state))
export const selectActiveDayIsToday = (state: AppState) => getActiveDay(state) === today()
