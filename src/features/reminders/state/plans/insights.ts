import type { AppState } from '@/app/store/state'
import { parseDate } from '@/core/dates/date'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { TIME_TO_NEW_INSIGHT } from '../constants'
import type { PlannedNotification } from '../records'
import { getNotificationLists } from '../slice'
import { getPlannedDays, momentOn, planDaily } from './days'
import { getHabitNameInLowerCase } from './habit-name'
import { getFirstIndex, getLastNotification } from './rotation'

const DAY = 24 * 3600

/** Plans a daily reminder, each naming another habit. Today is only included if there is new content. */
export function getNotificationsInsight(state: AppState, now: Date): PlannedNotification[] {
  if (!state.user.hasNewInsightNotify) return []
  const habits = selectNotDeletedUserHabits(state)
  const last = getLastNotification(getNotificationLists(state).new_insight, now)
  const lastHabit = habits.findIndex(({ id }) => id === last.notification?.habits?.[0])
  const first = getFirstIndex(last.type, habits.length, lastHabit)
  const start = isFeedSeen(state, now) ? momentOn(now, DAY - 1) : now
  const days = planDaily(start, getPlannedDays(state), TIME_TO_NEW_INSIGHT)
  return days.map((day, i) => {
    const habit = habits[(first + i) % habits.length]
    return { ...day, habits: habit ? [habit.id] : [], habitName: habit ? getHabitNameInLowerCase(state, habit.id) : '' }
  })
}

function isFeedSeen({ insight: { lastOpening, lastFeedUpdate } }: AppState, now: Date) {
  if (!lastOpening || !lastFeedUpdate) return false
  const opening = parseDate(lastOpening)
  const wasEvening = opening.getHours() >= parseInt(TIME_TO_NEW_INSIGHT)
  const isRecent = now.getTime() - opening.getTime() < DAY * 1000
  return (isRecent && wasEvening) || lastOpening >= lastFeedUpdate.slice(0, lastOpening.length)
}
