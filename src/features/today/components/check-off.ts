/*
 * Sets or takes back one check of a habit or of a job in a routine, then reports it. The thunk
 * works out the moment and whether the day becomes complete, sends the change and waits for the
 * outcome. Only a stored change goes on to tracking and the rate-us action.
 */
import type { AppThunk } from '@/app/store/state'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { AE } from '@/core/analytics/names'
import { formatDate, parseDate } from '@/core/dates/date'
import { ROUTES } from '@/core/navigation/routes'
import { countUnits, getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { sendSetHabitCompleted, sendSetRoutineCompleted } from '@/features/habits/state/check-off'
import { getEventTarget } from '@/features/habits/state/event-target'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { openRateUsModalAction } from '@/features/ratings/state/rate-us'
import { hideNotificationError } from '@/ui/dialogs/banner'

type Check = {
  userHabit: UserHabitMerged
  slotId: number
  /** Of a routine. */
  jobId?: number
  /** The day of the tapped list, and the time of the tap. */
  day: string
  tappedAt: Date
  /**
   * False takes a check back, which is stored but not tracked.
   */
  isCompleted: boolean
  /** One of `AP.COUNTER.habit_check.source`. */
  source: string
  hasHook: boolean
}

/**
 * Stores a check on the day of its list, even if the screen shows another day by now. Resolves to false if the check
 * was not saved.
 */
export const checkOffAndTrack =
  (check: Check): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    hideNotificationError()
    const { userHabit, slotId, jobId, day, tappedAt, isCompleted } = check
    // A tap at 00:01 on yesterday's list has a different date from the list, so the parsed day
    // replaces it; otherwise the exact time of the tap is kept.
    const moment = formatDate(tappedAt) === day ? tappedAt : parseDate(day)
    // Must be read before sending, while the store does not yet count this check.
    const { countTotal, countComplete } = countUnits(
      getDailyHabitItem(getState(), { date: day, userHabitId: userHabit.id }),
    )
    // With 2 of 3 units done, 2 + 1 >= 3 makes this the completing check. The first condition
    // keeps a day without units from counting as complete, since 0 + 1 >= 0 would hold.
    const complete = countTotal > 0 && countComplete + 1 >= countTotal

    const isStored = await dispatch(
      jobId === undefined
        ? sendSetHabitCompleted(userHabit.id, slotId, moment, isCompleted)
        : sendSetRoutineCompleted(userHabit.id, slotId, jobId, moment, isCompleted),
    )
    if (!isStored) return false
    // `complete` assumes one more unit done, so it only means something for a check that is set.
    if (isCompleted) trackCheck(check, complete)
    dispatch(openRateUsModalAction({ from: ROUTES.TODAY }))
    return true
  }

function trackCheck({ userHabit, source, hasHook }: Check, complete: boolean) {
  const { category, ids } = getEventTarget(userHabit)
  const { id, category_id } = userHabit
  const ownId = userHabitIsRoutine(userHabit) ? { user_routine_id: id } : { user_habit_id: id }
  const params = { category_id, source, has_hook: hasHook, complete }
  void trackEventCounter(category, AE.COUNTER.check, { ...ids, ...ownId, ...params })
}
