/*
 * Couples the carousel to the current habit in both directions: a new index or list scrolls it,
 * and a swipe that comes to rest reports the habit it landed on. Refs carry the drag state between
 * these paths without a render. A habit chosen elsewhere has to wait while a drag lasts.
 */
import { useEffect, useRef } from 'react'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { IS_ANDROID } from '@/platform/device/os'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { BigHabitsProps } from './BigHabitsComponent'
import { useChosenHabit } from './use-chosen-habit'

/** Keeps the carousel at the current habit, and makes the card current on which a swipe ends. */
export function useCardRow(items: TodayItem[], currentIndex: number, props: BigHabitsProps) {
  const { currentUserHabitId, onChangeCurrentHabit, onChangeStatusDrag } = props
  const list = useRef<SnapListHandle>(null)
  const isDragging = useRef(false)
  // Holds for one scroll: the choice sets it before the index changes, and the scroll clears it.
  const mustJump = useRef(false)

  const takeOverChosenHabit = useChosenHabit({
    items,
    currentId: currentUserHabitId,
    canTakeOver: () => !isDragging.current,
    onChosen: id => {
      mustJump.current = true
      onChangeCurrentHabit(id)
    },
    onFadeIn: props.onStartFadeInHabit,
  })

  useEffect(() => {
    if (currentIndex < 0 || isDragging.current) return
    const scroll = () => {
      list.current?.scrollTo(currentIndex, !mustJump.current)
      mustJump.current = false
    }
    if (!IS_ANDROID) return scroll()
    // Android only scrolls within what is already laid out.
    const timer = setTimeout(scroll)
    // A newer index or list cancels the scroll that is still pending.
    return () => clearTimeout(timer)
  }, [currentIndex, items])

  const startDrag = useLatestCallback(() => {
    isDragging.current = true
    onChangeStatusDrag(true)
  })
  const rest = useLatestCallback((index: number, isByHand: boolean) => {
    // An index without an item changes no habit, but the drag still ends below.
    if (isByHand && index in items) onChangeCurrentHabit(items[index].id)
    if (!isDragging.current) return
    isDragging.current = false
    onChangeStatusDrag(false)
    // Must follow the reset of the drag flag, or the waiting choice would be refused again.
    takeOverChosenHabit()
  })
  return { list, startDrag, rest }
}
