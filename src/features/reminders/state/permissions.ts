import type { NotificationPermissions as DevicePermissions } from '@/platform/notifications/types'

export type NotificationPermissions = DevicePermissions & {
  /** The system has just asked, so the app does not ask once more. */
  skipNotificationPermissionsModal?: boolean
}

export const transformPushPermissionResult = (permissions: NotificationPermissions) =>
  Boolean(permissions.alert || permissions.lockScreen || permissions.notificationCenter)
