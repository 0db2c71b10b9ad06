import { addDays, startOfWeek } from '@/core/dates/date'
import { t } from '@/core/texts'

export type Strip = {
  /** Each called by its first day: from that of the first habit to two after the present one, at first. */
  weeks: string[]
  /** The earliest week whose progress was asked for. */
  loaded: string
}

const AT_ONCE = 2

export const weekOf = (day: string) => startOfWeek(day, t<number>('DATE_FMT.START_OF_WEEK'))
export const lastDayOf = (week: string) => addDays(week, 6)
const move = (week: string, count: number) => addDays(week, 7 * count)

function weeksFromTo(from: string, to: string) {
  const weeks = []
  for (let week = from; week <= to; week = move(week, 1)) weeks.push(week)
  return weeks
}

const earlierThan = (week: string, first: string) => [move(week, -AT_ONCE), first].sort()[1]

export function openStrip(today: string, firstDay: string): Strip {
  const week = weekOf(today)
  // The clock may have been set back since.
  const first = [weekOf(firstDay), week].sort()[0]
  return { weeks: weeksFromTo(first, move(week, AT_ONCE)), loaded: earlierThan(week, first) }
}

/** The list has come to rest. Near the end two more weeks are added, near the earliest loaded one two more are loaded. */
export function restOn(strip: Strip, page: number): Strip {
  const { weeks, loaded } = strip
  if (page === weeks.length - 1) return { loaded, weeks: extend(weeks, move(weeks[page], AT_ONCE)) }
  if (loaded === weeks[0] || page > weeks.indexOf(loaded) + 1) return strip
  // Quick swipes may have run past what was loaded.
  return { weeks, loaded: earlierThan([loaded, weeks[page]].sort()[0], weeks[0]) }
}

/** An app that stays open for weeks reaches the end of its strip. */
export function reachToday(strip: Strip, today: string): Strip {
  const week = weekOf(today)
  return strip.weeks.includes(week) ? strip : { ...strip, weeks: extend(strip.weeks, move(week, AT_ONCE)) }
}

const extend = (weeks: string[], to: string) => [...weeks, ...weeksFromTo(move(weeks[weeks.length - 1], 1), to)]
