/*
 * Cancels by id what is due after the current second; one failed cancellation neither stops the
 * others nor rejects the whole.
 */
import { cancelNotification } from '@/platform/notifications/notifications'
import type { ScheduledNotification } from './records'

/** Takes back what has not fired yet. */
export async function cancelNotifications(notifications: ScheduledNotification[]) {
  const now = Math.floor(Date.now() / 1000)
  const ahead = notifications.filter(({ dateUnix }) => dateUnix > now)
  await Promise.allSettled(ahead.map(({ id }) => cancelNotification(id)))
}
