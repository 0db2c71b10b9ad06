import type { AppThunk } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { inBackground } from '@/core/backend/background'
import { weekdayOf } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { fetchDailyHabits, fetchDailyProgress } from '@/features/courses/state/loading'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { fetchMilestones, fetchHabitStats } from '@/features/statistics/state/loading'
import { habitChecked } from './announcements'
import { fetchCalendarProgress } from './calendar-actions'
import { getAllTimesCompleted } from './check-off-units'
import { getEventTarget } from './event-target'
import { getCountFullCompletions } from './getters'
import { selectIsShowGoalModal } from './goal-selectors'
import type { UserHabitMerged } from './records'
import { selectUserHabit } from './selectors'
import { incrementHabitsFullCompletionsAction } from './slice'

type ConfirmedCheck = {
  userHabitId: number
  day: string
  isToday: boolean
  isCompleted: boolean
  timesBefore?: DailyHabitTime[]
  /** This check completed the day. Of two quick checks only one has this flag. */
  isDayCompleted: boolean
  /** The milestone before the check. */
  milestoneBefore: number
}

/** Starts the follow-up actions after the server has confirmed the check. They run in the background. */
export function successFinishComplete(check: ConfirmedCheck): AppThunk {
  return (dispatch, getState) => {
    const { userHabitId, day, isCompleted } = check
    const times = getDailyHabitItem(getState(), { date: day, userHabitId })?.times
    const userHabit = selectUserHabit(getState(), { userHabitId })

    inBackground(dispatch(fetchHabitStats(userHabitId, false)))
    inBackground(dispatch(fetchCalendarProgress(day, day)))
    inBackground(dispatch(fetchDailyProgress(day)))
    // On a day off, a habit only counts in the progress while something of it is done.
    const isRestDay = userHabit && !userHabit.repeat_days.includes(weekdayOf(day))
    if (isRestDay && !isCompleted) inBackground(dispatch(fetchDailyHabits(day)))
    dispatch(habitChecked.announce({ userHabitId, type: userHabit?.type, day, isCompleted }))

    if (!getAllTimesCompleted(isCompleted ? times : check.timesBefore)) return
    if (check.isDayCompleted) dispatch(countFullCompletion(check))
    inBackground(dispatch(reloadMilestone(check, userHabit)))
  }
}

const countFullCompletion =
  ({ userHabitId, day }: ConfirmedCheck): AppThunk =>
  (dispatch, getState) => {
    const countBefore = getCountFullCompletions(getState())
    dispatch(incrementHabitsFullCompletionsAction(userHabitId, day))
    const isCounted = getCountFullCompletions(getState()) !== countBefore
    if (isCounted && selectIsShowGoalModal(getState())) navigationService.navigate(ROUTES.GOAL_COMPLETED)
  }

const reloadMilestone =
  (check: ConfirmedCheck, userHabit: UserHabitMerged | null): AppThunk<Promise<void>> =>
  async dispatch => {
    const milestones = await dispatch(fetchMilestones(check.userHabitId))
    const reached = milestones[check.userHabitId]?.milestone
    const isStreakUp = check.isToday && check.isDayCompleted
    if (userHabit && isStreakUp && reached > check.milestoneBefore) {
      const { category, ids } = getEventTarget(userHabit)
      trackEvent(category, AE.HABIT_ROUTINE.milestone.received, { type: 'best_streak', count: reached, ...ids })
    }
  }
