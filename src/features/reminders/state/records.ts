import type { NotificationType } from '@/features/account/state/notification-types'
import type { HabitType } from '@/features/habits/state/records'

/** One planned reminder. It gets its id when it is handed to the device. */
export type PlannedNotification = {
  /** "YYYY-MM-DD HH:mm", local time. */
  date: string
  /** The same moment in whole seconds since 1970. */
  dateUnix: number
  /** Which of the kind's texts are shown. */
  indexTitle?: number
  indexDescription?: number
  /** User habits that it names. A tap opens the first. */
  habits?: number[]
  /** For each user habit the slot that it reminds of; "journal" for reflections. */
  idTimes?: Record<number, number | 'journal'>
  type?: HabitType
  /** Null for people who never said their name. */
  userName?: string | null
  largeIcon?: string
  category?: 'userAction'
  actions?: string[]
  number?: 1
  habit_hook_text?: string
}

export type ScheduledNotification = PlannedNotification & { id: string; title?: string; message?: string }

export type NotificationLists = { [Type in NotificationType]?: ScheduledNotification[] }

/** Travels with a notification and comes back when the person taps it. */
export type NotificationUserInfo = {
  id: string
  type: NotificationType
  data: PlannedNotification
  image?: string
}

export type RemotePushParams = { title: string; body: string; days: number; time: string }
