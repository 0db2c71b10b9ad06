import { addDays, daysFromTo, formatDate, parseDate } from '@/core/dates/date'

/** Months are represented by their first day, "YYYY-MM-01". */
export const monthOf = (day: string) => `${day.slice(0, 8)}01`

export function addMonths(month: string, count: number) {
  const date = parseDate(month)
  return formatDate(new Date(date.getFullYear(), date.getMonth() + count, 1))
}

export const lastDayOf = (month: string) => addDays(addMonths(month, 1), -1)

const WEEK = 7

/** The days of a month in rows from Sunday to Saturday. Cells outside the month are null. */
export function weeksOf(month: string): (string | null)[][] {
  const days = daysFromTo(month, lastDayOf(month))
  const before = parseDate(month).getDay()
  const cells = Array.from(
    { length: Math.ceil((before + days.length) / WEEK) * WEEK },
    (_, cell) => days[cell - before] ?? null,
  )
  return Array.from({ length: cells.length / WEEK }, (_, row) => cells.slice(row * WEEK, (row + 1) * WEEK))
}

/** The number of months between two months; negative if `to` is earlier. */
export function countMonths(from: string, to: string) {
  const [start, end] = [parseDate(from), parseDate(to)]
  return 12 * (end.getFullYear() - start.getFullYear()) + end.getMonth() - start.getMonth()
}
