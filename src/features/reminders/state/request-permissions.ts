import type { AppThunk } from '@/app/store/state'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { askForNotifications, getNotificationPermissions } from '@/platform/notifications/permissions'
import { checkPushNotificationResult, transformPushPermissionResult, type NotificationPermissions } from './permissions'
import { rescheduleAllNotifications } from './reschedule'

/** Statuses in which iOS and browsers still show their dialog: not determined, or provisional. */
const OPEN_STATUSES = [0, 3]

/** Requests the permission if the system still allows it. Resolves to the current permissions. */
export const requestNotificationPermissions = (): AppThunk<Promise<NotificationPermissions>> => async dispatch => {
  const { open, allow, deny } = AE.NOTIFICATION.permission
  const present = await getNotificationPermissions()
  dispatch(takePermissions(present))
  const { authorizationStatus: status, canAskAgain } = present
  if (status !== undefined) {
    if (!OPEN_STATUSES.includes(status)) return present
    trackEventNotification(open)
  }
  const answer = await askForNotifications()
  trackEventNotification(transformPushPermissionResult(answer) ? allow : deny)
  dispatch(takePermissions(answer))
  return { ...answer, skipNotificationPermissionsModal: canAskAgain !== false }
}

/**
 * Reschedules everything after a new permission, because earlier reminders may not have been scheduled on the device.
 */
export const takePermissions =
  (permissions: NotificationPermissions): AppThunk =>
  dispatch => {
    if (dispatch(checkPushNotificationResult(permissions))) void dispatch(rescheduleAllNotifications(true))
  }

/** Updates the stored permission, which may have been changed in the phone's settings. */
export const followPermissions = (): AppThunk<Promise<void>> => async dispatch =>
  void dispatch(takePermissions(await getNotificationPermissions()))
