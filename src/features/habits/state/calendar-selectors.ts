import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { parseDate, today, weekdayOf } from '@/core/dates/date'

/** Today's date, asked anew at each use: an app that runs past midnight follows. */
const getToday = () => today()

export const getActiveDay = (state: AppState) => state.calendar.activeDay
export const getCalendarProgress = (state: AppState) => state.calendar.progress
export const getHabitCalendarProgress = (state: AppState, { userHabitId }: { userHabitId: number }) =>
  state.calendar.habitProgress[userHabitId]
export const getIsFuture = (state: AppState) => state.calendar.isFuture

/** The active day at 00:00. */
export const selectActiveDayMoment = createSelector([getActiveDay], day => parseDate(day))
/** Today at 00:00. Needs no state. */
export const selectTodayMoment = createSelector([getToday], day => parseDate(day))
export const selectActiveDayWeek = (state: AppState) => weekdayOf(getActiveDay(state))
export const selectActiveDayIsToday = (state: AppState) => getActiveDay(state) === today()
