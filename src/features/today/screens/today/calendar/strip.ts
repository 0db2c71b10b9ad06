import { addDays, startOfWeek } from '@/core/dates/date'
import { t } from '@/core/texts'

export type Strip = {
  /** First days of the weeks. Initially from the week of the first habit to two weeks after the present one. */
  weeks: string[]
  /** The earliest week whose progress was requested. */
  loaded: string
}

const BATCH_WEEKS = 2

export const weekOf = (day: string) => startOfWeek(day, t<number>('DATE_FMT.START_OF_WEEK'))
export const lastDayOf = (week: string) => addDays(week, 6)
const move = (week: string, count: number) => addDays(week, 7 * count)

function weeksFromTo(from: string, to: string) {
  const weeks = []
  for (let week = from; week <= to; week = move(week, 1)) weeks.push(week)
  return weeks
}

const earlierThan = (week: string, first: string) => [move(week, -BATCH_WEEKS), first].sort()[1]

export function openStrip(today: string, firstDay: string): Strip {
  const week = weekOf(today)
  // Today may be before the first habit, if the device's clock was set back.
  const first = [weekOf(firstDay), week].sort()[0]
  return { weeks: weeksFromTo(first, move(week, BATCH_WEEKS)), loaded: earlierThan(week, first) }
}

/**
 * Called when scrolling ends. Adds two weeks at the end of the list, and loads two more near the earliest loaded one.
 */
export function extendAround(strip: Strip, page: number): Strip {
  const { weeks, loaded } = strip
  if (page === weeks.length - 1) return { loaded, weeks: extend(weeks, move(weeks[page], BATCH_WEEKS)) }
  if (loaded === weeks[0] || page > weeks.indexOf(loaded) + 1) return strip
  // Quick swipes may have passed the loaded weeks.
  return { weeks, loaded: earlierThan([loaded, weeks[page]].sort()[0], weeks[0]) }
}

/** Adds weeks if a day is shown after the last one, e.g. because the app has stayed open for long. */
export function extendTo(strip: Strip, week: string): Strip {
  return strip.weeks.includes(week) ? strip : { ...strip, weeks: extend(strip.weeks, move(week, BATCH_WEEKS)) }
}

const extend = (weeks: string[], to: string) => [...weeks, ...weeksFromTo(move(weeks[weeks.length - 1], 1), to)]
