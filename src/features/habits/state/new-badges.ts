import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { addDays, formatDate, parseDate } from '@/core/dates/date'
import { DAYS_BADGE_NEW_IS_VISIBLE } from './habit-constants'
import type { HabitsByCategory } from './records'

/** The day on which a badge ends, by catalogue id. */
export type NewBadges = Record<number, string>

/** The catalogue's dates are in UTC, unlike all others. A missing one gives an invalid date, which is never new. */
const parseUtc = (text?: string | null) => new Date(`${text?.replace(' ', 'T')}Z`)

/**
 * Updates the "new" badges when the catalogue is opened. The first opening sets none, because everything is new then.
 */
export function openList(now: Date, lastOpening: string | null, badges: NewBadges, catalogue: HabitsByCategory) {
  const opening = formatDate(now, DATE_TIME_FULL_FORMAT)
  if (!lastOpening) return { badges, opening }

  const kept = Object.entries(badges).filter(([, end]) => now <= parseDate(end))
  const end = addDays(formatDate(now), DAYS_BADGE_NEW_IS_VISIBLE)
  const added = Object.values(catalogue)
    .flat()
    .filter(habit => parseUtc(habit.created_at) >= parseDate(lastOpening))
    .map(habit => [habit.id, end] as const)
  return { badges: Object.fromEntries([...kept, ...added]) as NewBadges, opening }
}
