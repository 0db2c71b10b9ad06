import * as Notifications from 'expo-notifications'
import { Linking, Platform } from 'react-native'
import { restoreAlarms } from './sync-scheduled'
import type { NotificationPermissions } from './types'

export async function getNotificationPermissions(): Promise<NotificationPermissions> {
  return describe(await Notifications.getPermissionsAsync())
}

/** Shows the system's question if it was never answered. `isQuiet` asks iOS for a trial without a question. */
export async function askForNotifications({ isQuiet = false } = {}): Promise<NotificationPermissions> {
  const ios = { allowAlert: true, allowBadge: true, allowSound: true, allowProvisional: isQuiet }
  return describe(await Notifications.requestPermissionsAsync({ ios }))
}

/**
 * From Android 14 on, notifications may come up to an hour late until the person allows exact times. The system does not
 * tell whether that has happened.
 */
export const MAY_COME_LATE = Platform.OS === 'android' && Platform.Version >= 34

/** Opens the system's list of apps that may have exact times. */
export async function askForExactTimes(): Promise<void> {
  restoreAlarms()
  await Linking.sendIntent('android.settings.REQUEST_SCHEDULE_EXACT_ALARM').catch(() => undefined)
}

function describe({ granted, canAskAgain, ios }: Notifications.NotificationPermissionsStatus): NotificationPermissions {
  if (!ios) return { alert: granted, canAskAgain }
  // The single settings may keep their values when all notifications are refused.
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
