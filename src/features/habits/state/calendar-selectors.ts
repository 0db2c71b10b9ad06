import { weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { DAYS_NAMES_LIST } from '@/core/dates/constants'
import { parseDate, today } from '@/core/dates/date'
import type { CalendarProgressEntry } from './calendar-slice'

export const getActiveDay = (state: AppState) => state.calendar.activeDay
export const getIsFuture = (state: AppState) => state.calendar.isFuture
/** The progress of one day over all habits; undefined when it was never loaded. */
export const getDayProgress = ({ calendar }: AppState, day: string): CalendarProgressEntry | undefined =>
  calendar.progress[day] ?? calendar.earlierProgress[day]
export const getHabitCalendarProgress = (state: AppState, { userHabitId }: { userHabitId: number }) =>
  state.calendar.habitProgress[userHabitId]

/** One date value for each day, so that who reads it sees no change within the day. */
const startOfDay = weakMapMemoize((day: string) => parseDate(day))

export const selectActiveDayMoment = (state: AppState) => startOfDay(getActiveDay(state))
/** Today at 00:00. Needs no state; the clock is asked each time, so that an app open at midnight follows. */
export const selectTodayMoment = () => startOfDay(today())
export const selectActiveDayWeek = (state: AppState) => DAYS_NAMES_LIST[selectActiveDayMoment(state).getDay()]
export const selectActiveDayIsToday = (state: AppState) => getActiveDay(state) === today()
