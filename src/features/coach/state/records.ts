import type { TypeChapter } from '@/features/courses/state/constants'
import type { Picture } from '@/ui/pictures/images'
import type { ALIGN_SMALL_COACH_BTN, COLOR_COACH_BTN } from './constants'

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
  /** The person has opened the coach's message from the banner. */
  visibleLargeBubble: boolean
  hidden: boolean
  /** The story was already finished when the app started. */
  autoHidden: boolean
}

type ValueOf<Table> = Table[keyof Table]

/** The content of a coach message. */
export type CoachMessage = {
  type: 'message'
  /** A URL, a picture of the app, or "" for none. */
  icon?: string | Picture
  subIcon?: string | Picture
  title: string
  subTitle?: string
  message?: string
  btnText?: string
  /** Large messages cover the habits card; small ones are beside the coach. */
  isLarge?: boolean
  isCompact?: boolean
  canSkip?: boolean
  showClose?: boolean
  showSkip?: boolean
  useMinHeight?: boolean
  /** Only the button can be pressed, not the message. */
  disabledMessageTouchable?: boolean
  colorBtn?: ValueOf<typeof COLOR_COACH_BTN>
  alignBtn?: ValueOf<typeof ALIGN_SMALL_COACH_BTN>
  /** The message exists but isn't shown now. */
  isHidden?: boolean
  /** The chapter configures the habit. */
  isSettings?: boolean
  isCourse?: boolean
  exerciseId?: number
  exerciseType?: TypeChapter
  requiredNum?: number
  number?: number
  /** If it returns a promise, the button shows a spinner until that is settled. */
  onPressResolve: () => unknown
  onPressReject?: () => void
}

/** `hasMessage` is also true for a message that isn't shown yet. */
export type CoachMessageResult = { data: CoachMessage | null; hasMessage: boolean } | null
