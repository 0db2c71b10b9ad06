import type { TypeChapter } from '@/features/courses/state/constants'
import type { Picture } from '@/ui/pictures/images'
import type { ALIGN_SMALL_COACH_BTN, COLOR_COACH_BTN } from './constants'

/** A message that shows for a while, for one user habit. */
export type CoachMessageItem = {
  userHabitId: number
  /** The time slot that it belongs to, or -1. */
  timeId: number
  /** "YYYY-MM-DD HH:mm:ss", local time. */
  dateStart: string
  dateEnd: string
  /** Closed, answered, or its time has passed. */
  isFinish: boolean
}

/** Always speaks of one super story and one user habit. */
export type SuperstoryBanner = {
  userHabitId: number | null
  superstoryId: number | null
  /** The person asked to see the coach's message over the banner. */
  visibleLargeBubble: boolean
  hidden: boolean
  /** The story was over when the app started. */
  autoHidden: boolean
}

type ValueOf<Table> = Table[keyof Table]

/** What a bubble of the coach is made from. */
export type CoachMessage = {
  type: 'message'
  /** An address, a picture of the app, or "" for none. */
  icon?: string | Picture
  subIcon?: string | Picture
  title: string
  subTitle?: string
  message?: string
  btnText?: string
  /** Round and over the habits card; else small beside the coach. */
  isLarge?: boolean
  isCompact?: boolean
  canSkip?: boolean
  showClose?: boolean
  showSkip?: boolean
  useMinHeight?: boolean
  /** Only the button can be pressed, not the bubble. */
  disabledMessageTouchable?: boolean
  colorBtn?: ValueOf<typeof COLOR_COACH_BTN>
  alignBtn?: ValueOf<typeof ALIGN_SMALL_COACH_BTN>
  /** There is a message, but not now. */
  isHidden?: boolean
  /** The chapter sets the habit up. */
  isSettings?: boolean
  isCourse?: boolean
  exerciseId?: number
  exerciseType?: TypeChapter
  requiredNum?: number
  number?: number
  /** A promise: until it is settled, the button waits. */
  onPressResolve: () => unknown
  onPressReject?: () => void
}

/** `hasMessage` also holds when the message is kept back. */
export type CoachMessageResult = { data: CoachMessage | null; hasMessage: boolean } | null
