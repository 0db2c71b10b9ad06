import type { NotificationType } from '@/features/account/state/notification-types'
import type { HabitType } from '@/features/habits/state/records'

/** A time slot of a habit, or its journal. */
export type SlotId = number | 'journal'

/** One planned reminder. It gets its id when it is new to the device. */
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
  /** For each user habit the slot that it reminds of. */
  idTimes?: Record<number, SlotId>
  type?: HabitType
  /** The first habit's name, as the texts say it. */
  habitName?: string
  /** Null for people who never said their name. */
  userName?: string | null
  largeIcon?: string
  /** Brings the button "Mark Complete". */
  category?: 'userAction'
  number?: 1
  habit_hook_text?: string
  /** Texts that do not come from the app. */
  title?: string
  message?: string
}

export type ScheduledNotification = PlannedNotification & { id: string }

export type NotificationLists = { [Type in NotificationType]?: ScheduledNotification[] }

/** Travels with a notification and comes back when the person taps it. */
export type NotificationUserInfo = {
  id: string
  type: NotificationType
  data: PlannedNotification
  image?: string
}

export type RemotePushParams = { title: string; body: string; days: number; time: string }
