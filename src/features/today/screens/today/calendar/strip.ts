import { addDays, startOfWeek } from '@/core/dates/date'
import { t } from '@/core/texts'

/** The weeks that can be reached, each called by its first day, and the one in view. */
export type Strip = {
  weeks: string[]
  page: number
  /** How the list gets to the page; absent when the person has moved it there. */
  move?: 'jump' | 'glide'
}

const AHEAD = 2

export const weekOf = (day: string) => startOfWeek(day, t<number>('DATE_FMT.START_OF_WEEK'))
export const lastDayOf = (week: string) => addDays(week, 6)

function weeksFromTo(from: string, to: string) {
  const weeks = []
  for (let week = from; week <= to; week = addDays(week, 7)) weeks.push(week)
  return weeks
}

/** Opens on today, with two weeks on each side, but none that ended before the first habit. */
export function openStrip(today: string, firstDay: string): Strip {
  const week = weekOf(today)
  const start = [addDays(week, -7 * AHEAD), weekOf(firstDay)].sort()[1]
  const weeks = weeksFromTo(start < week ? start : week, addDays(week, 7 * AHEAD))
  return { weeks, page: weeks.indexOf(week), move: 'jump' }
}

/** An app that stays open for weeks reaches the end of its strip. */
export function moveToToday({ weeks }: Strip, today: string): Strip {
  const week = weekOf(today)
  const missing = weeksFromTo(addDays(weeks[weeks.length - 1], 7), addDays(week, 7 * AHEAD))
  const reaching = weeks.includes(week) ? weeks : [...weeks, ...missing]
  return { weeks: reaching, page: reaching.indexOf(week), move: 'glide' }
}

/** The list has come to rest on a page. Near its ends two more weeks are added. */
export function restOn(strip: Strip, page: number, firstDay: string): Strip {
  const { weeks } = strip
  if (page === strip.page) return strip
  if (page <= 1) {
    const start = [addDays(weeks[0], -7 * AHEAD), weekOf(firstDay)].sort()[1]
    const earlier = weeksFromTo(start, addDays(weeks[0], -7))
    if (earlier.length) return { weeks: [...earlier, ...weeks], page: page + earlier.length, move: 'jump' }
  } else if (page === weeks.length - 1) {
    const last = weeks[page]
    return { weeks: [...weeks, ...weeksFromTo(addDays(last, 7), addDays(last, 7 * AHEAD))], page }
  }
  return { weeks, page }
}
