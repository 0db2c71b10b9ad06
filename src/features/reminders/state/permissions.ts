import type { AppThunk } from '@/app/store/state'
import { setPushNotificationResult } from '@/features/account/state/user-slice'
import { getNotificationPermissions } from '@/platform/notifications/permissions'
import type { NotificationPermissions as DevicePermissions } from '@/platform/notifications/types'

export type NotificationPermissions = DevicePermissions & {
  /** The system's dialog was just shown, so the app doesn't show its own. */
  skipNotificationPermissionsModal?: boolean
}

export const transformPushPermissionResult = (permissions: NotificationPermissions) =>
  Boolean(permissions.alert || permissions.lockScreen || permissions.notificationCenter)

/** Stores whether notifications are allowed. Returns true if they have just become allowed. */
export const checkPushNotificationResult =
  (permissions: NotificationPermissions): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isAllowed = transformPushPermissionResult(permissions)
    if (isAllowed === getState().user.pushNotificationResult) return false
    dispatch(setPushNotificationResult(isAllowed))
    return isAllowed
  }

export const permissionWasGranted = (): AppThunk<Promise<boolean>> => async dispatch =>
  dispatch(checkPushNotificationResult(await getNotificationPermissions()))
