import type { AppState } from '@/app/store/state'
import { DATE_TIME_FORMAT, DAYS_NAMES_LIST } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { minutesOf } from '@/core/dates/time'
import { getPlanningAheadOfNotifications } from '@/core/remote-config/selectors'
import type { UserHabit } from '@/features/habits/state/records'

const TIME_OF_DAY = /^([01]?\d|2[0-3]):[0-5]\d/

/** Seconds from midnight to "HH:mm". Anything else is not a number, and no reminder comes of it. */
export const timeStr2Seconds = (time: string | null | undefined) =>
  time && TIME_OF_DAY.test(time) ? minutesOf(time) * 60 : NaN

/** When the clock on the wall shows this time, so many days from today. */
export const momentOn = (now: Date, daysAhead: number, seconds: number) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysAhead, 0, 0, seconds)

export const isDayOfHabit = ({ repeat_days }: UserHabit, day: Date) =>
  !repeat_days || repeat_days.includes(DAYS_NAMES_LIST[day.getDay()])

export const writeMoment = (moment: Date) => ({
  date: formatDate(moment, DATE_TIME_FORMAT),
  dateUnix: moment.getTime() / 1000,
})

const MOST_DAYS = 30

/** These numbers come from a server: a wrong one must not plan reminders for years. */
export const limitDays = (days: number) => Math.min(Math.floor(days), MOST_DAYS)

export const getPlannedDays = (state: AppState) => limitDays(getPlanningAheadOfNotifications(state))

/**
 * What the coming days hold, until `count` days held something. Weeks are alike: after seven days with nothing there
 * will be nothing.
 */
export function collectDays<Item>(count: number, getItems: (daysAhead: number) => Item[]): Item[] {
  const items: Item[] = []
  let emptyDays = 0
  for (let day = 0, found = 0; found < count && emptyDays < 7; day++) {
    const ofDay = getItems(day)
    items.push(...ofDay)
    if (ofDay.length) found++
    emptyDays = ofDay.length || day === 0 ? 0 : emptyDays + 1
  }
  return items
}

/** The same time on each day, from today if it still lies ahead. */
export function planDaily(now: Date, count: number, time: string, firstDay = 0) {
  const seconds = timeStr2Seconds(time)
  return collectDays(count, day => {
    const moment = momentOn(now, day, seconds)
    return day >= firstDay && moment > now ? [writeMoment(moment)] : []
  })
}
