import { Platform } from 'react-native'
import { cancelNotification, getScheduledNotifications, MOST_SCHEDULED, scheduleNotification } from './notifications'
import type { LocalNotification } from './types'

let last: Promise<void> = Promise.resolve()

/**
 * After "Force stop" Android drops the alarms but still lists the notifications, so each start schedules them again.
 */
let hasAlarms = Platform.OS !== 'android'
export const restoreAlarms = () => void (hasAlarms = Platform.OS !== 'android')

/**
 * Schedules exactly these notifications and cancels all others; if there are too many, the soonest are kept. Call it
 * with those of every kind, after each planning and each return to the app. Two with the same id and date count as
 * equal.
 */
export const syncScheduled = (planned: LocalNotification[]): Promise<void> =>
  (last = last.then(() => sync(planned)).catch(() => undefined))

async function sync(planned: LocalNotification[]): Promise<void> {
  const ahead = planned.filter(({ date }) => date.getTime() > Date.now())
  const soonest = ahead.sort((a, b) => a.date.getTime() - b.date.getTime()).slice(0, MOST_SCHEDULED)
  const scheduled = await getScheduledNotifications()
  const isIn = (list: LocalNotification[], { id, date }: LocalNotification) =>
    list.some(other => other.id === id && other.date.getTime() === date.getTime())

  const obsolete = scheduled.filter(notification => !isIn(soonest, notification))
  await Promise.allSettled(obsolete.map(({ id }) => cancelNotification(id)))
  const missing = soonest.filter(notification => !hasAlarms || !isIn(scheduled, notification))
  await Promise.allSettled(missing.map(scheduleNotification))
  hasAlarms = true
}
