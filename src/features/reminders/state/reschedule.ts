import type { AppThunk } from '@/app/store/state'
import { syncScheduled } from '@/platform/notifications/sync-scheduled'
import { clearNotificationsData } from './slice'

export const clearNotifications = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(clearNotificationsData())
  await syncScheduled([])
}

// PROVISIONAL: no reminder is planned yet. Everything below has its final name and does nothing.
const planNothing = (): AppThunk<Promise<void>> => async () => {}

export const rescheduleAllNotifications: (force?: boolean) => AppThunk<Promise<void>> = planNothing
export const rescheduleNotificationsCourseRemind = planNothing
export const rescheduleNotificationsCourseDelay = planNothing
/** Habits and routines. */
export const rescheduleNotificationsHabitsRemind = planNothing
export const rescheduleNotificationsHabitRemind = planNothing
export const rescheduleNotificationsRoutineRemind = planNothing
export const rescheduleNotificationsHabitsReflection = planNothing
export const rescheduleNotificationsDailyReflection = planNothing
export const rescheduleNotificationsNewInsight = planNothing
export const rescheduleNotificationsHabitHook = planNothing
