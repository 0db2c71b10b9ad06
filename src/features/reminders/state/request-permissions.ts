import type { AppThunk } from '@/app/store/state'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { askForNotifications, getNotificationPermissions } from '@/platform/notifications/permissions'
import { checkPushNotificationResult, transformPushPermissionResult, type NotificationPermissions } from './permissions'
import { rescheduleAllNotifications } from './reschedule'

/** iOS and browsers say whether the question is still open: never asked, or allowed on trial. */
const OPEN_STATUSES = [0, 3]

/** Asks for the permission where the system still lets the app ask. Resolves with what holds then. */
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

/** What was planned before the permission may never have reached the device. */
export const takePermissions =
  (permissions: NotificationPermissions): AppThunk =>
  dispatch => {
    if (dispatch(checkPushNotificationResult(permissions))) void dispatch(rescheduleAllNotifications(true))
  }

/** Takes over what the person may have changed in the phone's settings. */
export const followPermissions = (): AppThunk<Promise<void>> => async dispatch =>
  void dispatch(takePermissions(await getNotificationPermissions()))
