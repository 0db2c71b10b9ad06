import * as Notifications from 'expo-notifications'
import type { NotificationPermissions } from './types'

export async function getNotificationPermissions(): Promise<NotificationPermissions> {
  return describe(await Notifications.getPermissionsAsync())
}

/** Shows the system's question if it was never answered. `isQuiet` asks iOS for a trial without a question. */
export async function askForNotifications({ isQuiet = false } = {}): Promise<NotificationPermissions> {
  const ios = { allowAlert: true, allowBadge: true, allowSound: true, allowProvisional: isQuiet }
  return describe(await Notifications.requestPermissionsAsync({ ios }))
}

function describe({ granted, ios }: Notifications.NotificationPermissionsStatus): NotificationPermissions {
  if (!ios) return { alert: granted }
  return {
    alert: ios.allowsAlert === true,
    lockScreen: ios.allowsDisplayOnLockScreen === true,
    notificationCenter: ios.allowsDisplayInNotificationCenter === true,
    authorizationStatus: ios.status,
  }
}
