import type { AppThunk } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import type { NotificationUserInfo } from '@/features/reminders/state/records'
import { setSystemLists } from '@/features/reminders/state/slice'
import { getScheduledNotifications } from '@/platform/notifications/notifications'
import type { LocalNotification } from '@/platform/notifications/types'

/** A notification as the device holds it. */
export type SystemNotification = {
  id: string
  /** "YYYY-MM-DD HH:mm:ss"; empty when the device tells none. */
  date: string
  title: string
  message: string
  /** What the app gave it when it was planned. One that a server has sent has nothing of that. */
  data: Partial<NotificationUserInfo>
}

const SENT_BY_SERVER = 'remote_push'

/** Puts what the device has planned into the store, by kind. */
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
