import { OS_NAME } from '../device/os'
import type { NotificationPermissions } from './types'

/** Some browsers never close their question, so nobody waits longer for an answer. */
const PATIENCE = 10_000
const STATUSES = { default: 0, denied: 1, granted: 2 }

export async function getNotificationPermissions(): Promise<NotificationPermissions> {
  const permission = typeof Notification === 'undefined' ? 'denied' : Notification.permission
  return {
    // Without the permission the page shows them itself. Where a phone's rules are tried it counts all the same.
    alert: permission === 'granted' || OS_NAME === 'web',
    authorizationStatus: STATUSES[permission],
    canAskAgain: permission === 'default',
  }
}

/** A browser knows no trial without a question, so `isQuiet` asks nothing. */
export async function askForNotifications({ isQuiet = false } = {}): Promise<NotificationPermissions> {
  if (!isQuiet && typeof Notification !== 'undefined') {
    const patience = new Promise(resolve => setTimeout(resolve, PATIENCE))
    await Promise.race([Notification.requestPermission(), patience]).catch(() => undefined)
  }
  return getNotificationPermissions()
}

/** A page shows its notifications by itself, on time. */
export const MAY_COME_LATE = false
export async function askForExactTimes(): Promise<void> {}
