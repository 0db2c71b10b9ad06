import { useRef, useState } from 'react'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { useAppDispatch } from '@/core/store/hooks'
import type { NOTIFICATION_EVENT_SOURCES } from '../state/constants'
import { transformPushPermissionResult, type NotificationPermissions } from '../state/permissions'
import { requestNotificationPermissions, takePermissions } from '../state/request-permissions'
import { NotificationPermissionsModal } from './NotificationPermissionsModal'

type Source = (typeof NOTIFICATION_EVENT_SOURCES)[keyof typeof NOTIFICATION_EVENT_SOURCES]

/** "dismissed": the explanation was put away without a yes or no. */
type Answer = 'allowed' | 'refused' | 'dismissed'

const { open, skip, success } = AE.NOTIFICATION.tutorial

/**
 * Gets the permission for reminders: from the system's question or, where that no longer appears, by way of the phone's
 * settings. `request` resolves to what holds when all dialogs have gone. Draw `dialog` on the screen.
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
  /** `isWorthExplaining` says whether to show the way to the settings to somebody who has refused. */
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
