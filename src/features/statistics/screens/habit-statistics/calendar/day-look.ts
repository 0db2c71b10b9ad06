import type { Weekday } from '@/core/dates/constants'
import { weekdayOf } from '@/core/dates/date'

type Habit = { repeatDays: readonly Weekday[]; creationDay: string; today: string }

/**
 * How much of the habit was done on a day, from 0 to 1; null when the habit does not count on it. Of a past day only
 * the server knows whether the habit was planned: `progress` is null when it was not, undefined until that is known.
 */
export function getDayValue(day: string, progress: number | null | undefined, habit: Habit): number | null {
  const { repeatDays, creationDay, today } = habit
  const isCounting = day < today ? day >= creationDay && progress !== null : repeatDays.includes(weekdayOf(day))
  return isCounting ? (progress ?? 0) : null
}
