import type { TodayItem } from '@/features/habits/state/today-selectors'
import { TYPES_COACH_MESSAGE } from '../../state/constants'
import type { CoachMessage } from '../../state/records'
import type { CoachBanner } from '../use-get-banner'

/** The content of one of the coach's two slots, and its habit. */
export type SlotItem = { message: CoachMessage | CoachBanner | null; userHabitId: TodayItem['id'] }

const isBanner = (message: CoachMessage | CoachBanner): message is CoachBanner =>
  message.type === TYPES_COACH_MESSAGE.BANNER

export const isExist = ({ message }: SlotItem) => message !== null && (isBanner(message) || !message.isHidden)

/** Items that look the same are replaced without a fade. */
export function equals(one: SlotItem, other: SlotItem) {
  if (one.message === null || other.message === null) return one.message === other.message
  if (one.userHabitId !== other.userHabitId) return false
  if (one.message === other.message) return true
  if (isBanner(one.message)) return isBanner(other.message) && equalsBanner(one.message, other.message)
  return !isBanner(other.message) && equalsMessage(one.message, other.message)
}

const equalsBanner = (one: CoachBanner, other: CoachBanner) =>
  one.image === other.image && one.isLarge === other.isLarge

const TEXTS = ['btnText', 'title', 'message', 'icon', 'colorBtn', 'subIcon', 'subTitle', 'showSkip'] as const
const FLAGS = ['isLarge', 'isCompact', 'canSkip', 'showClose', 'useMinHeight'] as const

const equalsMessage = (one: CoachMessage, other: CoachMessage) =>
  TEXTS.every(field => one[field] === other[field]) &&
  FLAGS.every(field => Boolean(one[field]) === Boolean(other[field]))
