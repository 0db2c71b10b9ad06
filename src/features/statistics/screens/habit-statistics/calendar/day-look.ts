import type { Weekday } from '@/core/dates/constants'
import { weekdayOf } from '@/core/dates/date'

type Habit = { repeatDays: readonly Weekday[]; creationDay: string; today: string }

/**
 * A day's progress from 0 to 1; null if the habit wasn't planned. For past days only the server knows that, so null also
 * stands for those that aren't loaded: they must not look missed.
 */
export function getDayValue(day: string, progress: number | null | undefined, habit: Habit): number | null {
  const { repeatDays, creationDay, today } = habit
  if (day < today) return day < creationDay ? null : (progress ?? null)
  return repeatDays.includes(weekdayOf(day)) ? (progress ?? 0) : null
}
