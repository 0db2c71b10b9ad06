import { useRef, useState } from 'react'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { useAppDispatch } from '@/core/store/hooks'
import type { NOTIFICATION_EVENT_SOURCES } from '../state/constants'
import { transformPushPermissionResult, type NotificationPermissions } from '../state/permissions'
import { requestNotificationPermissions, takePermissions } from '../state/request-permissions'
import { NotificationPermissionsModal } from './NotificationPermissionsModal'

type Source = (typeof NOTIFICATION_EVENT_SOURCES)[keyof typeof NOTIFICATION_EVENT_SOURCES]

/** "dismissed": the explanation was closed without an answer. */
type Answer = 'allowed' | 'refused' | 'dismissed'

const { open, skip, success } = AE.NOTIFICATION.tutorial

/**
 * Requests the permission for notifications with the system's dialog or, if that can't be shown again, by the phone's
 * settings. `request` resolves after all dialogs have closed. Render `dialog` on the screen.
 */
export function usePermissionRequest(source: Source) {
  const dispatch = useAppDispatch()
  const [isExplained, setIsExplained] = useState(false)
  const answer = useRef<Answer>('dismissed')
  const resolve = useRef<(answer: Answer) => void>(undefined)

  const track = (event: string) => trackEventNotification(event, { source })
  const end = (given: Answer) => {
    answer.current = given
    setIsExplained(false)
  }
  /** `isWorthExplaining` decides whether to explain the phone's settings after a refusal. */
  const request = async (isWorthExplaining: (permissions: NotificationPermissions) => boolean = () => true) => {
    const permissions = await dispatch(requestNotificationPermissions())
    if (transformPushPermissionResult(permissions)) return 'allowed'
    if (!isWorthExplaining(permissions)) return 'refused'
    track(open)
    setIsExplained(true)
    return new Promise<Answer>(settle => (resolve.current = settle))
  }
  const leave = (given: Answer) => () => {
    track(skip)
    end(given)
  }
  const confirm = (permissions: NotificationPermissions) => {
    dispatch(takePermissions(permissions))
    const isAllowed = transformPushPermissionResult(permissions)
    if (isAllowed) track(success)
    end(isAllowed ? 'allowed' : 'dismissed')
  }
  const dialog = (
    <NotificationPermissionsModal
      visible={isExplained}
      onClose={leave('dismissed')}
      onClosePress={leave('refused')}
      onConfirmPress={confirm}
      onModalHide={() => resolve.current?.(answer.current)}
    />
  )
  return { request, dialog }
}
