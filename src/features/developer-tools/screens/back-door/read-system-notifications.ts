import type { AppThunk } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import type { NotificationUserInfo } from '@/features/reminders/state/records'
import { setSystemLists } from '@/features/reminders/state/slice'
import { getScheduledNotifications } from '@/platform/notifications/notifications'
import type { LocalNotification } from '@/platform/notifications/types'

/** A notification as stored by the device. */
export type SystemNotification = {
  id: string
  /** "YYYY-MM-DD HH:mm:ss"; empty if the device has no date. */
  date: string
  title: string
  message: string
  /** The data that the app attached when scheduling. Empty for notifications from a server. */
  data: Partial<NotificationUserInfo>
}

const SENT_BY_SERVER = 'remote_push'

/** Stores the notifications that are scheduled on the device, by type. */
export const readSystemNotifications = (): AppThunk<Promise<void>> => async dispatch => {
  const notifications = (await getScheduledNotifications()).map(toSystemNotification)
  const lists: Record<string, SystemNotification[]> = {}
  for (const notification of notifications) (lists[notification.data.type ?? SENT_BY_SERVER] ??= []).push(notification)
  dispatch(setSystemLists(lists))
}

const toSystemNotification = ({ id, date, title, text, payload }: LocalNotification): SystemNotification => ({
  id,
  date: isNaN(date.getTime()) ? '' : formatDate(date, DATE_TIME_FULL_FORMAT),
  title,
  message: text,
  data: payload,
})
