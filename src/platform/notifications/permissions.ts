import * as Notifications from 'expo-notifications'
import { Linking, Platform } from 'react-native'
import { restoreAlarms } from './sync-scheduled'
import type { NotificationPermissions } from './types'

export async function getNotificationPermissions(): Promise<NotificationPermissions> {
  return describe(await Notifications.getPermissionsAsync())
}

/**
 * Shows the system's dialog if it was never answered. `isQuiet` requests provisional permission, for which iOS shows
 * none.
 */
export async function askForNotifications({ isQuiet = false } = {}): Promise<NotificationPermissions> {
  const ios = { allowAlert: true, allowBadge: true, allowSound: true, allowProvisional: isQuiet }
  return describe(await Notifications.requestPermissionsAsync({ ios }))
}

/**
 * Since Android 14 notifications may be up to an hour late unless the person allows exact alarms. The app cannot find
 * out whether that is allowed.
 */
export const MAY_COME_LATE = Platform.OS === 'android' && Platform.Version >= 34

/** Opens the system's setting for exact alarms. */
export async function askForExactTimes(): Promise<void> {
  restoreAlarms()
  await Linking.sendIntent('android.settings.REQUEST_SCHEDULE_EXACT_ALARM').catch(() => undefined)
}

function describe({ granted, canAskAgain, ios }: Notifications.NotificationPermissionsStatus): NotificationPermissions {
  if (!ios) return { alert: granted, canAskAgain }
  // After a refusal of all notifications, iOS may still report the single settings as allowed.
  const isAllowed = (setting: boolean | null) =>
    setting === true && ios.status !== Notifications.IosAuthorizationStatus.DENIED
  return {
    alert: isAllowed(ios.allowsAlert),
    lockScreen: isAllowed(ios.allowsDisplayOnLockScreen),
    notificationCenter: isAllowed(ios.allowsDisplayInNotificationCenter),
    authorizationStatus: ios.status,
    canAskAgain,
  }
}
