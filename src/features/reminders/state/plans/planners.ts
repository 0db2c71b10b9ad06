import type { AppState } from '@/app/store/state'
import type { NotificationType } from '@/features/account/state/notification-types'
import type { PlannedNotification } from '../records'
import { getNotificationsHabitHook } from './habit-hooks'
import { getCheckCompleteHabit, getNotificationHabits, getTimesHabit, getTimesReflection } from './habits'
import { getNotificationsInsight } from './insights'
import {
  getNotificationsCourseDelay,
  getNotificationsCourseRemind,
  getNotificationsDailyReflectionRemind,
} from './once-a-day'
import { getNotificationsRemotePush } from './remote-push'

type Planner = (state: AppState, now: Date) => PlannedNotification[]

const forSlots =
  (type: 'habit' | 'routine'): Planner =>
  (state, now) =>
    getNotificationHabits(state, now, {
      type,
      getTimes: getTimesHabit,
      checkAvailable: getCheckCompleteHabit(state),
      withActions: type === 'habit',
    })

const forReflection =
  (type: 'habit' | 'routine'): Planner =>
  (state, now) =>
    getNotificationHabits(state, now, { type, getTimes: getTimesReflection })

/** Each planner returns all future reminders of its type for the current state. */
export const PLANNERS: Record<NotificationType, Planner> = {
  back_to_course: getNotificationsCourseRemind,
  habit_remind: forSlots('habit'),
  routine_remind: forSlots('routine'),
  habit_reflection: forReflection('habit'),
  routine_reflection: forReflection('routine'),
  new_insight: getNotificationsInsight,
  course_delay: getNotificationsCourseDelay,
  daily_reflection: getNotificationsDailyReflectionRemind,
  remote_push: getNotificationsRemotePush,
  habit_hook: getNotificationsHabitHook,
}
