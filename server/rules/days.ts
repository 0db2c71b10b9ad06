/** Days are counted from 1970-01-01, so that walking through years of them is plain arithmetic. */

export const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const
export type Weekday = (typeof WEEKDAYS)[number]

const DAY = 24 * 60 * 60 * 1000
const HOUR = 60 * 60 * 1000

/** `date` is "YYYY-MM-DD" or begins so. */
export function toDay(date: string) {
  return Date.parse(`${date.slice(0, 10)}T00:00:00Z`) / DAY
}

export function toDate(day: number) {
  return new Date(day * DAY).toISOString().slice(0, 10)
}

export function weekdayOf(day: number): Weekday {
  // 1970-01-01 was a Thursday.
  return WEEKDAYS[(((day + 4) % 7) + 7) % 7]!
}

/** The moment as "YYYY-MM-DD HH:mm:ss" on a clock that is `timeZone` hours ahead of UTC. */
export function toLocalDatetime(moment: number, timeZone: number) {
  return new Date(moment + timeZone * HOUR).toISOString().slice(0, 19).replace('T', ' ')
}

export function toSecondOfDay(datetime: string) {
  const [hours, minutes, seconds] = datetime.slice(11).split(':').map(Number)
  return hours! * 3600 + minutes! * 60 + seconds!
}

export function toDatetime(day: number, second: number) {
  return new Date(day * DAY + second * 1000).toISOString().slice(0, 19).replace('T', ' ')
}
