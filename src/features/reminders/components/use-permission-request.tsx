import { useRef, useState } from 'react'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { useAppDispatch } from '@/core/store/hooks'
import type { NotificationPermissions } from '@/platform/notifications/types'
import type { NOTIFICATION_EVENT_SOURCES } from '../state/constants'
import { transformPushPermissionResult } from '../state/permissions'
import { requestNotificationPermissions, takePermissions } from '../state/request-permissions'
import { NotificationPermissionsModal } from './NotificationPermissionsModal'

type Source = (typeof NOTIFICATION_EVENT_SOURCES)[keyof typeof NOTIFICATION_EVENT_SOURCES]

const { open, skip, success } = AE.NOTIFICATION.tutorial

/**
 * Gets the permission for reminders: from the system's question or, where that no longer appears, by way of the phone's
 * settings. `request` resolves to whether reminders may be shown now. Draw `dialog` on the screen.
 */
export function usePermissionRequest(source: Source) {
  const dispatch = useAppDispatch()
  const [isExplained, setIsExplained] = useState(false)
  const answer = useRef<(isAllowed: boolean) => void>(undefined)

  const track = (event: string) => trackEventNotification(event, { source })
  const end = (isAllowed: boolean) => {
    setIsExplained(false)
    answer.current?.(isAllowed)
  }
  const request = async () => {
    if (transformPushPermissionResult(await dispatch(requestNotificationPermissions()))) return true
    track(open)
    setIsExplained(true)
    return new Promise<boolean>(resolve => (answer.current = resolve))
  }
  const dismiss = () => {
    track(skip)
    end(false)
  }
  const confirm = (permissions: NotificationPermissions) => {
    dispatch(takePermissions(permissions))
    const isAllowed = transformPushPermissionResult(permissions)
    if (isAllowed) track(success)
    end(isAllowed)
  }
  const dialog = (
    <NotificationPermissionsModal
      visible={isExplained}
      onClose={dismiss}
      onClosePress={dismiss}
      onConfirmPress={confirm}
    />
  )
  return { request, dialog }
}
