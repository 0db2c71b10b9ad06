/*
 * Shows the lists that readSystemNotifications put in the store. It doesn't ask the device itself,
 * so that thunk has to run first.
 */
import { useAppSelector } from '@/core/store/hooks'
import type { SystemNotification } from '../read-system-notifications'
import { ReminderTable, type ReminderRow } from './ReminderTable'

/** The notifications scheduled on the device when the screen was opened. */
export function SystemNotifications() {
  const lists = useAppSelector(state => state.messaging.systemLists) as Record<string, SystemNotification[]>
  const kinds = Object.entries(lists).map(([kind, list]): [string, ReminderRow[]] => [kind, list.map(toRow)])
  return <ReminderTable kinds={kinds} />
}

/**
 * Rows are sorted by the device's date but labelled with the date from the attached data, or with
 * nothing if there is none.
 */
const toRow = ({ id, date, title, message, data: { data } }: SystemNotification) => ({
  id,
  title,
  message,
  time: date,
  date: data?.date ?? '',
  habits: data?.habits,
})
