import type { NotificationType } from '@/features/account/state/notification-types'
import type { HabitType } from '@/features/habits/state/records'

/** A time slot of a habit, or its journal. */
export type SlotId = number | 'journal'

/** A planned reminder. New ones get an id when they are scheduled. */
export type PlannedNotification = {
  /** "YYYY-MM-DD HH:mm", local time. */
  date: string
  /** The same time as a Unix timestamp in seconds. */
  dateUnix: number
  /** Index of the title among the texts of the type. */
  indexTitle?: number
  indexDescription?: number
  /** Ids of the user habits that it names. A tap opens the first. */
  habits?: number[]
  /** The slot by user habit id. */
  idTimes?: Record<number, SlotId>
  type?: HabitType
  /** Name of the first habit, as used in the texts. */
  habitName?: string
  /** Null if the name is unknown. */
  userName?: string | null
  largeIcon?: string
  /** Adds the button "Mark Complete". */
  category?: 'userAction'
  number?: 1
  habit_hook_text?: string
  /** Texts of remote messages. */
  title?: string
  message?: string
}

export type ScheduledNotification = PlannedNotification & { id: string }

export type NotificationLists = { [Type in NotificationType]?: ScheduledNotification[] }

/** Attached to a notification and returned when the person taps it. */
export type NotificationUserInfo = {
  id: string
  type: NotificationType
  data: PlannedNotification
  image?: string
}

export type RemotePushParams = { title: string; body: string; days: number; time: string }
