import type { DailyHabitTime } from '@/features/courses/state/records'

/** By time of day, those without a time last. */
export const sortSlots = (slots: readonly DailyHabitTime[]) =>
  [...slots].sort((a, b) => {
    if (a.time === b.time) return 0
    if (!a.time || !b.time) return a.time ? -1 : 1
    return a.time < b.time ? -1 : 1
  })
