import { TIME_24_REGEX, TIME_FMT_PATTERN, TIME_FORMAT, TIME_PATTERN, TIME_REGEX } from './constants'
import { formatDate } from './date'
import { uses24HourClock } from '@/platform/device/clock'

/** A time of day is always kept as "HH:mm"; these functions write it the way the phone's owner reads it. */

const MINUTES_A_DAY = 24 * 60

export const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number)
  return hours * 60 + minutes
}

const write = (minutes: number, pattern: string) => formatDate(new Date(2000, 0, 1, 0, minutes), pattern)

export function formatTime(time: string, withAmPm = true) {
  // Test for the 12-hour form first: the other pattern matches it too and would drop the "PM".
  const twelve = TIME_REGEX.exec(time)
  if (twelve) {
    if (!uses24HourClock()) return time
    const afternoon = twelve[3].toUpperCase() === 'PM' ? 12 : 0
    return write(((Number(twelve[1]) % 12) + afternoon) * 60 + Number(twelve[2]), TIME_FORMAT)
  }
  if (uses24HourClock() || !TIME_24_REGEX.test(time)) return time
  return write(minutesOf(time), withAmPm ? TIME_FMT_PATTERN : TIME_PATTERN)
}

const shift = (base: string, minutes: number) =>
  write((minutesOf(base) + minutes + MINUTES_A_DAY) % MINUTES_A_DAY, TIME_FORMAT)

export const timeAddition = (offset: string, base: string) => shift(base, minutesOf(offset) % MINUTES_A_DAY)
export const timeSubtraction = (offset: string, base: string) => shift(base, -(minutesOf(offset) % MINUTES_A_DAY))

/** "1:5" for 65 seconds, the form that events carry. To show a length to a person use `formatLength`. */
export function getMomentFromSeconds(seconds: number) {
  const whole = Math.floor(Math.abs(seconds))
  return `${Math.floor(whole / 60) % 60}:${whole % 60}`
}

/** "1:05" for 65 seconds, "1:02:05" for more than an hour. */
export function formatLength(seconds: number) {
  const whole = Math.floor(Math.abs(seconds))
  const hours = Math.floor(whole / 3600)
  const minutes = Math.floor(whole / 60) % 60
  const rest = String(whole % 60).padStart(2, '0')
  return hours ? `${hours}:${String(minutes).padStart(2, '0')}:${rest}` : `${minutes}:${rest}`
}
