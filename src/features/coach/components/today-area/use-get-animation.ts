import { useMemo, useState } from 'react'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { TYPES_COACH_MESSAGE } from '../../state/constants'
import type { CoachMessage } from '../../state/records'
import { useAnimationChangeItem } from '../use-animation-change-item'
import type { CoachBanner } from '../use-get-banner'
import { equals, isExist, type SlotItem } from './slot-items'

/**
 * Distributes the coach's content between two slots: the large message over the habits, and below them the banner or
 * the small message. A large and a small message are never visible together, so each waits until the other has faded
 * out.
 */
export function useGetAnimation(
  message: CoachMessage | null,
  banner: CoachBanner | null,
  userHabitId: TodayItem['id'],
) {
  const isThere = message !== null && !message.isHidden
  const [isLargeSeen, setIsLargeSeen] = useState(isThere && Boolean(message.isLarge))
  const [isSmallSeen, setIsSmallSeen] = useState(isThere && !message.isLarge && !banner)

  const large = message?.isLarge && !isSmallSeen ? message : null
  const small = message && !message.isLarge && !isLargeSeen ? message : null
  const top = useAnimationChangeItem(useSlotItem(large, userHabitId), {
    equals,
    isExist,
    onFinish: ({ finished, visible }) => finished && setIsLargeSeen(visible),
  })
  const bottom = useAnimationChangeItem(useSlotItem(banner ?? small, userHabitId), {
    equals,
    isExist,
    onFinish: ({ finished, visible, item }) =>
      finished && setIsSmallSeen(visible && item.message?.type === TYPES_COACH_MESSAGE.MESSAGE),
  })
  const below = bottom.item.message
  return {
    largeValue: top.animValue,
    smallValue: bottom.animValue,
    largeMessage: top.item.message as CoachMessage | null,
    smallMessage: below?.type === TYPES_COACH_MESSAGE.MESSAGE ? below : null,
    banner: below?.type === TYPES_COACH_MESSAGE.BANNER ? below : null,
    isLargeShown: isExist(top.item),
    isSmallShown: isExist(bottom.item),
    /** The habit of the lower slot's content. */
    bottomUserHabitId: bottom.item.userHabitId,
    inProgress: top.inProgress || bottom.inProgress,
  }
}

const useSlotItem = (message: SlotItem['message'], userHabitId: TodayItem['id']): SlotItem =>
  useMemo(() => ({ message, userHabitId }), [message, userHabitId])
