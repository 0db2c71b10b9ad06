/*
 * Turns a press on a reminder's button into completed slots, one request for each habit in
 * `idTimes`, sent side by side. A reminder without slots sends nothing.
 */
import type { AppThunk } from '@/app/store/state'
import { connected } from '@/core/backend/connection'
import { DATE_FORMAT } from '@/core/dates/constants'
import { parseDate, today } from '@/core/dates/date'
import { getBackdatingTrackingLock } from '@/core/remote-config/selectors'
import { t } from '@/core/texts'
import { fetchDailyHabits } from '@/features/courses/state/loading'
import { getDay } from '@/features/courses/state/slice'
import { sendSetHabitCompleted } from '@/features/habits/state/check-off'
import type { PlannedNotification } from './records'

/** Checks off the slots of a reminder on its day, because the button may be pressed after midnight. */
export const markComplete =
  ({ date, idTimes = {} }: PlannedNotification): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Relies on the reminder's date starting with the day in `DATE_FORMAT`, followed by the time.
    const day = date.slice(0, DATE_FORMAT.length)
    const isToday = day === today()
    // A reminder from yesterday is ignored without a message if the lock is on.
    if (!isToday && getBackdatingTrackingLock(getState())) return
    try {
      // If the day can't be loaded, the error is shown and no slot is sent.
      if (!getDay(getState(), day)) await dispatch(fetchDailyHabits(day))
    } catch {
      return connected().showError(t('HABIT_ERRORS.NOT_SAVED'))
    }
    const moment = isToday ? new Date() : parseDate(day)
    const marks = Object.entries(idTimes).map(([userHabitId, slotId]) =>
      dispatch(sendSetHabitCompleted(Number(userHabitId), slotId as number, moment, true)),
    )
    await Promise.all(marks)
  }
