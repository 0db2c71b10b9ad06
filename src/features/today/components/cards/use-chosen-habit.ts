import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useTodayIsOpen } from '@/features/coach/state/today-phase'
import { getIdHabitForChoice, getIsWithAnimation } from '@/features/habits/state/getters'
import { setIdHabitForChoice } from '@/features/habits/state/slice'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options = {
  items: TodayItem[]
  currentId: TodayItem['id']
  /** False during a swipe. */
  canTakeOver: () => boolean
  onChosen: (id: TodayItem['id']) => void
  onFadeIn: () => void
}

/** Makes the habit current that another screen has chosen, such as a new one. Returns a function that tries again. */
export function useChosenHabit({ items, currentId, canTakeOver, onChosen, onFadeIn }: Options) {
  const dispatch = useAppDispatch()
  const chosenId = useAppSelector(getIdHabitForChoice)
  const withAnimation = useAppSelector(getIsWithAnimation)
  const isOpen = useTodayIsOpen(chosenId !== null)

  const takeOver = useLatestCallback(() => {
    if (chosenId === null || !canTakeOver()) return
    if (chosenId === currentId) {
      if (!isOpen) return
      dispatch(setIdHabitForChoice(null))
      if (withAnimation) onFadeIn()
    } else if (items.some(({ id }) => id === chosenId)) {
      // If the habit isn't in the list, because the shown day is before its creation, the choice waits.
      onChosen(chosenId)
    }
  })
  useEffect(takeOver, [takeOver, chosenId, currentId, items, isOpen])
  return takeOver
}
