/** Days are numbers counted from 1970-01-01, which makes long ranges simple and fast. */

export const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const
export type Weekday = (typeof WEEKDAYS)[number]

const DAY = 24 * 60 * 60 * 1000
const HOUR = 60 * 60 * 1000

/** `date` starts with "YYYY-MM-DD". */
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

/** The local time as "YYYY-MM-DD HH:mm:ss", `timeZone` hours ahead of UTC. */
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
