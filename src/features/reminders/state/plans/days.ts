import type { AppState } from '@/app/store/state'
import { DATE_TIME_FORMAT, DAYS_NAMES_LIST } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { minutesOf } from '@/core/dates/time'
import { getPlanningAheadOfNotifications } from '@/core/remote-config/selectors'
import type { UserHabit } from '@/features/habits/state/records'
import { MOST_SCHEDULED } from '@/platform/notifications/notifications'

const TIME_OF_DAY = /^([01]?\d|2[0-3]):[0-5]\d/

/** Converts "HH:mm" to seconds from midnight. Returns NaN for anything else, which gives no reminder. */
export const timeStr2Seconds = (time: string | null | undefined) =>
  time && TIME_OF_DAY.test(time) ? minutesOf(time) * 60 : NaN

/** The local time on the given day. Negative seconds are on the previous evening. */
export const momentOn = (day: Date, seconds: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, 0, seconds)

export const writeMoment = (moment: Date) => ({
  date: formatDate(moment, DATE_TIME_FORMAT),
  dateUnix: moment.getTime() / 1000,
})

export const isDayOfHabit = ({ repeat_days }: UserHabit, day: Date) =>
  !repeat_days || repeat_days.includes(DAYS_NAMES_LIST[day.getDay()])

const MOST_DAYS = 30

/** The values come from a server, and a wrong one must not schedule reminders for years. */
export const limitDays = (days: number) => Math.min(Math.floor(days), MOST_DAYS)

export const getPlannedDays = (state: AppState) => limitDays(getPlanningAheadOfNotifications(state))

/**
 * Collects reminders day by day from today on, until every source has reminders on `count` days. Stops earlier at the
 * device's limit, or after eight days without any: the reminder for tomorrow may have been due this evening.
 */
export function collectDays<Source, Reminder>(
  now: Date,
  count: number,
  sources: Source[],
  getReminders: (source: Source, day: Date) => Reminder[],
): Reminder[] {
  const reminders: Reminder[] = []
  const daysLeft = new Map(count >= 1 ? sources.map(source => [source, count]) : [])
  let emptyDays = 0
  for (let ahead = 0; daysLeft.size && emptyDays < 8 && reminders.length < MOST_SCHEDULED; ahead++) {
    const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead)
    const before = reminders.length
    for (const [source, left] of daysLeft) {
      const ofDay = getReminders(source, day)
      reminders.push(...ofDay)
      if (ofDay.length) daysLeft.set(source, left - 1)
      if (ofDay.length && left === 1) daysLeft.delete(source)
    }
    emptyDays = reminders.length > before || ahead === 0 ? 0 : emptyDays + 1
  }
  return reminders
}

/** Plans the same time on each day, starting today unless it has passed. */
export function planDaily(now: Date, count: number, time: string) {
  const seconds = timeStr2Seconds(time)
  return collectDays(now, count, [seconds], (_, day) => {
    const moment = momentOn(day, seconds)
    return moment > now ? [writeMoment(moment)] : []
  })
}
