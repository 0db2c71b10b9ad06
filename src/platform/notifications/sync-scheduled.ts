import { Platform } from 'react-native'
import { cancelNotification, getScheduledNotifications, MOST_SCHEDULED, scheduleNotification } from './notifications'
import type { LocalNotification } from './types'

let last: Promise<void> = Promise.resolve()

/** Android forgets its alarms after "Force stop" and still lists them, so each start sets them once more. */
let hasAlarms = Platform.OS !== 'android'
export const restoreAlarms = () => void (hasAlarms = Platform.OS !== 'android')

/**
 * Makes the device hold exactly these notifications, as far as it has room: the soonest come first. Hand over those of
 * every kind, after each planning and on each return to the app. One id always means the same text.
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
