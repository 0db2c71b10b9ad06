import { OS_NAME } from '../device/os'
import type { NotificationPermissions } from './types'

/** Some browsers never settle the promise of their dialog, for example if it is left by a press on the page. */
const LONGEST_WAIT = 10_000
const STATUSES = { default: 0, denied: 1, granted: 2 }

export async function getNotificationPermissions(): Promise<NotificationPermissions> {
  const permission = typeof Notification === 'undefined' ? 'denied' : Notification.permission
  return {
    // Without permission the page shows banners itself, so this is true, except while `?os=…` imitates a phone.
    alert: permission === 'granted' || OS_NAME === 'web',
    authorizationStatus: STATUSES[permission],
    canAskAgain: permission === 'default',
  }
}

/** Browsers have no provisional permission, so `isQuiet` requests nothing. */
export async function askForNotifications({ isQuiet = false } = {}): Promise<NotificationPermissions> {
  if (!isQuiet && typeof Notification !== 'undefined') {
    const end = new Promise(resolve => {
      setTimeout(resolve, LONGEST_WAIT)
      addEventListener('pointerdown', resolve, { once: true, capture: true })
    })
    await Promise.race([Notification.requestPermission(), end]).catch(() => undefined)
  }
  return getNotificationPermissions()
}

/** The page shows its notifications itself, on time. */
export const MAY_COME_LATE = false
export async function askForExactTimes(): Promise<void> {}
