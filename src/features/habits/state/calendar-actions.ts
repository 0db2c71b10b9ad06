import type { AppThunk } from '@/app/store/state'
import { untilLoaded } from '@/core/backend/until-loaded'
import { daysFromTo, today } from '@/core/dates/date'
import { getActiveDay, getIsFuture } from './calendar-selectors'
import { setActiveDay, setHabitProgress, setProgress, type CalendarProgress } from './calendar-slice'
import { calendarProgressOrder, isChanging } from './changed-days'
import { getCalendarProgressAPI } from './requests'

/** Loads the progress of a range of days, inclusive. Days that the response lacks get an empty entry. */
export const fetchCalendarProgress = (start: string, end: string, userHabitId: number | null = null) =>
  untilLoaded(() => loadProgress(start, end, userHabitId))()

function loadProgress(start: string, end: string, userHabitId: number | null): AppThunk<Promise<void>> {
  return async dispatch => {
    const isNewest = calendarProgressOrder.ask()
    const answer = await getCalendarProgressAPI(start, end, userHabitId)
    const empty = daysFromTo(start, end).map(date => [date, { date, progress: null }] as const)
    const progress: CalendarProgress = { ...Object.fromEntries(empty), ...answer }
    const takeNewest = (isWanted: (date: string) => boolean) =>
      Object.fromEntries(Object.entries(progress).filter(([date]) => isWanted(date)))
    if (userHabitId !== null) {
      const newest = takeNewest(date => isNewest(`${userHabitId} ${date}`))
      dispatch(setHabitProgress({ userHabitId, progress: newest }))
    } else {
      // Skips days with pending checks; they keep the app's own value and are reloaded after the request.
      dispatch(setProgress(takeNewest(date => !isChanging(date) && isNewest(date))))
    }
  }
}

export const fetchCalendarProgressToToday = () => fetchCalendarProgress(today(), today())

/** Reloads all loaded days, and those that have begun since. */
export function fetchReloadCalendarProgress(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { progress, earlierProgress } = getState().calendar
    const [firstDay] = [...Object.keys(progress), ...Object.keys(earlierProgress)].sort()
    if (firstDay) await dispatch(fetchCalendarProgress(firstDay, today()))
  }
}

/**
 * Selects today. Returns whether anything has changed, which includes that the selected day is no longer in the future.
 */
export function synchronizeTodayDate(): AppThunk<boolean> {
  return (dispatch, getState) => {
    const isOutdated = getActiveDay(getState()) !== today() || getIsFuture(getState())
    if (isOutdated) dispatch(setActiveDay(today()))
    return isOutdated
  }
}
