import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { addDays, formatDate, parseDate } from '@/core/dates/date'
import { DAYS_BADGE_NEW_IS_VISIBLE } from './habit-constants'
import type { HabitsByCategory } from './records'

/** Catalogue id to the day at whose start its badge ends. */
export type NewBadges = Record<number, string>

/** The catalogue is the only thing that the back end dates in UTC. */
const parseUtc = (text: string) => new Date(`${text.replace(' ', 'T')}Z`)

/**
 * What an opening of a selection list does to its badges. The first opening ever gives none: to a new user
 * everything is new.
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
