import { useState } from 'react'
import type { CoachMessage } from '../../state/records'
import { useAnimationChangeItem } from '../use-animation-change-item'
import type { CoachBanner } from '../use-get-banner'

type Item = CoachMessage | CoachBanner | null

/** A banner whose story was loaded again is replaced without a fade. */
const looksSame = (one: Item, other: Item) =>
  one === other ||
  (one?.type === 'banner' &&
    other?.type === 'banner' &&
    one.userHabitId === other.userHabitId &&
    one.image === other.image)

/**
 * Distributes the coach's content between two slots: the large message over the habits, and below them the banner or
 * the small message. A large and a small message are never visible together, so each waits until the other has faded
 * out.
 */
export function useGetAnimation(message: CoachMessage | null, banner: CoachBanner | null, isHidden: boolean) {
  const shown = isHidden ? null : message
  const [isLargeSeen, setIsLargeSeen] = useState(shown?.isLarge === true)
  const [isSmallSeen, setIsSmallSeen] = useState(shown?.isLarge === false && !banner)

  const large = shown?.isLarge && !isSmallSeen ? shown : null
  const small = shown && !shown.isLarge && !isLargeSeen ? shown : null
  const top = useAnimationChangeItem(large, {
    onFinish: ({ finished, visible }) => finished && setIsLargeSeen(visible),
  })
  const bottom = useAnimationChangeItem<Item>(banner ?? small, {
    equals: looksSame,
    onFinish: ({ finished, visible, item }) => finished && setIsSmallSeen(visible && item?.type !== 'banner'),
  })
  return {
    largeValue: top.animValue,
    smallValue: bottom.animValue,
    largeMessage: top.item,
    smallMessage: bottom.item?.type === 'banner' ? null : bottom.item,
    banner: bottom.item?.type === 'banner' ? bottom.item : null,
    isLargeShown: top.item !== null && !isHidden,
    isSmallShown: bottom.item !== null && !isHidden,
    inProgress: top.inProgress || bottom.inProgress,
  }
}
