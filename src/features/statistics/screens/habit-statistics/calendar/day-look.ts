import type { Weekday } from '@/core/dates/constants'
import { weekdayOf } from '@/core/dates/date'

type Habit = { repeatDays: readonly Weekday[]; creationDay: string; today: string }

/**
 * A day's progress from 0 to 1; null if the habit wasn't planned. For past days only the server knows that: `progress`
 * is null if it wasn't planned, and undefined until it is loaded.
 */
export function getDayValue(day: string, progress: number | null | undefined, habit: Habit): number | null {
  const { repeatDays, creationDay, today } = habit
  const isCounting = day < today ? day >= creationDay && progress !== null : repeatDays.includes(weekdayOf(day))
  return isCounting ? (progress ?? 0) : null
}
