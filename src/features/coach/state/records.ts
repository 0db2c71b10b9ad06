import type { MentalCoachMessageType } from './constants'

/** A message that is shown for a limited time, for one user habit. */
export type CoachMessageItem = {
  userHabitId: number
  /** The time slot that it belongs to, or -1. */
  timeId: number
  /** "YYYY-MM-DD HH:mm:ss", local time. */
  dateStart: string
  dateEnd: string
  /** The message was closed or answered, or its time has passed. */
  isFinish: boolean
}

/** The state of the banner for one super story and one user habit. */
export type SuperstoryBanner = {
  userHabitId: number | null
  superstoryId: number | null
  hidden: boolean
  /** The story was already finished when the app started. */
  autoHidden: boolean
}

/** What the coach says about a habit. Only plain values, so that an unchanged message is recognised. */
export type CoachMessage = {
  type: MentalCoachMessageType | 'chapter'
  userHabitId: number
  /** A URL, or "" for the picture of its type. */
  icon: string
  /** The position of a chapter in the course. */
  progress?: string
  title: string
  /** The title of a chapter where there is less space. */
  shortTitle?: string
  message: string
  btnText: string
  /** Large messages cover the habits card; small ones are beside the coach. */
  isLarge: boolean
  canSkip: boolean
  /** Beside a banner the coach says this only when she is pressed. */
  isOnRequest?: boolean
}
