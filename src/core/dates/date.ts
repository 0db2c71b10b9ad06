import { en } from '@/core/texts/en'
import { DATE_FORMAT, DATE_TIME_FORMAT, DATE_TIME_FULL_FORMAT, DAYS_NAMES_LIST, type Weekday } from './constants'

/**
 * Days are the user's own calendar days, written "YYYY-MM-DD". Steps from day to day go through the calendar,
 * never through 24 hours: in the nights when the clocks change a day has 23 or 25.
 */

const two = (n: number) => String(n).padStart(2, '0')

const TOKENS: Record<string, (d: Date) => string> = {
  YYYY: d => String(d.getFullYear()).padStart(4, '0'),
  MMMM: d => en.DATE_FMT.MONTHS[d.getMonth()],
  MMM: d => en.DATE_FMT.MONTHS_SHORT[d.getMonth()],
  MM: d => two(d.getMonth() + 1),
  D: d => String(d.getDate()),
  DD: d => two(d.getDate()),
  HH: d => two(d.getHours()),
  hh: d => two(d.getHours() % 12 || 12),
  h: d => String(d.getHours() % 12 || 12),
  mm: d => two(d.getMinutes()),
  ss: d => two(d.getSeconds()),
  SSS: d => String(d.getMilliseconds()).padStart(3, '0'),
  A: d => (d.getHours() < 12 ? 'AM' : 'PM'),
  a: d => (d.getHours() < 12 ? 'am' : 'pm'),
}

/** Formats local time by a pattern of `constants.ts`. */
export function formatDate(date: Date, pattern: string = DATE_FORMAT) {
  // Shortcuts for the three patterns that checks and reminders format by the hundred: parsing a pattern is slow.
  const day = `${TOKENS.YYYY(date)}-${two(date.getMonth() + 1)}-${two(date.getDate())}`
  if (pattern === DATE_FORMAT) return day
  const minute = `${day} ${two(date.getHours())}:${two(date.getMinutes())}`
  if (pattern === DATE_TIME_FORMAT) return minute
  if (pattern === DATE_TIME_FULL_FORMAT) return `${minute}:${two(date.getSeconds())}`
  return pattern.replace(/YYYY|MMMM|MMM|MM|DD|D|HH|hh|h|mm|ss|SSS|A|a/g, token => TOKENS[token](date))
}

/**
 * Parses "YYYY-MM-DD" as local time, with "HH:mm", seconds and milliseconds if they are given.
 * Any other text gives an invalid date, as with `new Date`.
 */
export function parseDate(text: string) {
  const match = /^(\d{4})-(\d\d)-(\d\d)(?:[ T](\d\d):(\d\d)(?::(\d\d)(?:[:.](\d{3}))?)?)?/.exec(text)
  if (!match) return new Date(NaN)
  const [year, month, day, hour, minute, second, ms] = match.slice(1).map(part => Number(part ?? 0))
  return new Date(year, month - 1, day, hour, minute, second, ms)
}

let cached = { minute: -1, day: '' }

/** Cached for a minute: selectors call it hundreds of times in one render, and days begin with a full minute. */
export function today() {
  const minute = Math.floor(Date.now() / 60_000)
  if (minute !== cached.minute) cached = { minute, day: formatDate(new Date()) }
  return cached.day
}

export function addDays(day: string, count: number) {
  const date = parseDate(day)
  return formatDate(new Date(date.getFullYear(), date.getMonth(), date.getDate() + count))
}

/** Whole days from one day to another: 1 from today to tomorrow. */
export function daysBetween(from: string, to: string) {
  const utc = (day: string) => {
    const d = parseDate(day)
    return Date.UTC(d.getFullYear(), d.getMonth(), d.getDate())
  }
  return Math.round((utc(to) - utc(from)) / 86_400_000)
}

/** All days from one to another, both included. */
export function daysFromTo(from: string, to: string) {
  const first = parseDate(from)
  const [year, month, day] = [first.getFullYear(), first.getMonth(), first.getDate()]
  const length = Math.max(0, daysBetween(from, to) + 1)
  return Array.from({ length }, (_, i) => formatDate(new Date(year, month, day + i)))
}

export const weekdayOf = (day: string): Weekday => DAYS_NAMES_LIST[parseDate(day).getDay()]

/** The first day of the week that holds `day`; weeks begin on Sunday (0) or another weekday. */
export function startOfWeek(day: string, firstWeekday = 0) {
  return addDays(day, -((parseDate(day).getDay() - firstWeekday + 7) % 7))
}
