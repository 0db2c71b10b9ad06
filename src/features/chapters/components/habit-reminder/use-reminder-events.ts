import { useEffect } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type GetParams = () => { sourceHabitReminder: string } | undefined

/** The events of a habit's reminder, in the category of habits or routines. */
export function useReminderEvents(habit: UserHabitMerged | null, getParams?: GetParams) {
  const { open, success, skip } = AE.HABIT_ROUTINE.reminder
  const isHabit = Boolean(habit && userHabitIsHabit(habit))
  const { category_id, habit_id, is_custom: custom } = habit ?? {}

  const track = useLatestCallback((event: string) => {
    const source = getParams?.()?.sourceHabitReminder
    if (!source) return
    const id = isHabit ? { custom, habit_id } : { routine_id: habit_id }
    trackEvent(isHabit ? AC.HABIT : AC.ROUTINE, event, { category_id, ...id, source })
  })
  useEffect(() => track(open), [track, open, isHabit, category_id, habit_id, custom])
  return { trackSuccess: () => track(success), trackSkip: () => track(skip) }
}
