import { useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { isTodayHabit, type TodayItem } from '@/features/habits/state/today-selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Id = TodayItem['id']
type Options = { userHabits: TodayItem[]; idHabitForChoice: Id | null; modeMany: boolean; scrollToTop: () => void }

/** The current card. If its habit doesn't exist on the shown day, the first card becomes current. */
export function useCurrentHabit({ userHabits, idHabitForChoice, modeMany, scrollToTop }: Options) {
  const find = (id: Id | null) => userHabits.find(item => item.id === id)
  const [chosenId, setChosenId] = useState(idHabitForChoice)
  const currentUserHabitId = (find(chosenId) ?? userHabits[0]).id
  // Stored, otherwise the former card would become current again when its day is shown. The card that adds a habit gives
  // way to habits that are loaded later, unless it was chosen among them.
  const keptId = userHabits.length > 1 ? currentUserHabitId : null
  if (chosenId !== keptId) setChosenId(keptId)

  const setCurrentHabit = useLatestCallback((id: Id) => {
    const habit = find(id)
    if (!habit) return
    setChosenId(id)
    if (id === currentUserHabitId) return
    if (isTodayHabit(habit) && !modeMany)
      trackEvent(AC.TODAY, AE.TODAY.habit.select, { habit_id: habit.habit_id, custom: habit.is_custom })
    scrollToTop()
  })
  return [currentUserHabitId, setCurrentHabit] as const
}
