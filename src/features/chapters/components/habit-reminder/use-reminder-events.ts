import { useEffect } from 'react'
import { AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getEventTarget } from '@/features/habits/state/event-target'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type GetParams = () => { sourceHabitReminder: string } | undefined

/** The events of a habit's reminder, in the category of habits or routines. */
export function useReminderEvents(habit: UserHabitMerged | null, getParams?: GetParams) {
  const { open, success, skip } = AE.HABIT_ROUTINE.reminder
  const { type, category_id, habit_id, is_custom } = habit ?? {}

  const track = useLatestCallback((event: string) => {
    const source = getParams?.()?.sourceHabitReminder
    if (!source || !habit) return
    const { category, ids } = getEventTarget(habit)
    trackEvent(category, event, { ...ids, category_id, source })
  })
  useEffect(() => track(open), [track, open, type, category_id, habit_id, is_custom])
  return { trackSuccess: () => track(success), trackSkip: () => track(skip) }
}
