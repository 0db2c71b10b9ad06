/*
 * Builds the sentences that describe a habit: its plan, its day off and its small steps. The plan
 * is put together from independent pieces for action, days, time and place, and a piece without a
 * value becomes an empty string that still takes its place between the joining spaces. Days are
 * compared by name and dates as text, while the wording comes from the translation keys that are
 * chosen here. Nothing is stored; only the day-off text depends on the current date.
 */
import { DAYS_NAMES_LIST, type Weekday } from '@/core/dates/constants'
import { addDays, parseDate, today, weekdayOf } from '@/core/dates/date'
import { formatTime, minutesOf } from '@/core/dates/time'
import { t } from '@/core/texts'
import { TYPES_HABIT } from './habit-constants'
import type { HabitType, UserHabitMerged } from './records'

/** What the person does, to go on after "I'll": "drink water", or "do my calm evening routine". */
export function getAction({ name, type }: Pick<UserHabitMerged, 'name' | 'type'>) {
  const action = name.toLowerCase()
  return type === TYPES_HABIT.ROUTINE ? t('HABIT_CUSTOMIZATION.ROUTINE', { name: action }) : action
}

type HabitDescription = {
  action?: string
  repeat_days?: Weekday[]
  time?: string | null
  place?: string
  splitText?: boolean
}

/** Returns "I'll drink water every day at 7:30 in the morning at home", or a list of its words with `splitText`. */
export function getHabitDescription(habit: HabitDescription & { splitText: true }): string[]
export function getHabitDescription(habit: HabitDescription & { splitText?: false }): string
/**
 * Serves callers whose splitText is a plain boolean, such as useGetHabitDescription, which neither
 * overload above would accept.
 */
export function getHabitDescription(habit: HabitDescription): string | string[]
export function getHabitDescription(habit: HabitDescription) {
  // Defaults replace only undefined. An omitted time therefore reads as midnight, while null means
  // no time and leaves that piece empty.
  const { action = '', repeat_days = [], time = '00:00', place = '', splitText = false } = habit
  const parts = [t('HABIT_CUSTOMIZATION.DESCRIPTION', { action }), describeDays(repeat_days), describeTime(time), place]
  const text = parts.join(' ')
  // An empty piece leaves two spaces in a row, which split turns into an empty word; it becomes a
  // single space, so the joined list keeps the spacing of the text.
  return splitText ? text.split(' ').map(word => `${word} `) : text
}

const DAYS_A_WEEK = 7
const DAYS_WITH_LONG_NAMES = 2

function describeDays(days: Weekday[]) {
  // Only the number of entries is checked, so the days must be distinct.
  if (days.length === DAYS_A_WEEK) return t('HABIT_CUSTOMIZATION.EVERY_DAY')
  const isLong = days.length <= DAYS_WITH_LONG_NAMES
  // The chosen days may be in any order.
  const names = DAYS_NAMES_LIST.filter(day => days.includes(day)).map(day =>
    t(`DATE_FMT.${isLong ? 'DAYS' : 'DAYS_SHORT_3'}.${day}`),
  )
  const separator = t(`HABIT_CUSTOMIZATION.WEEKDAYS_SEPARATOR.${isLong ? 'LONG' : 'SHORT'}`)
  // The prefix is joined without a space, so its text has to end with one. Without days the prefix
  // stands alone.
  return t('HABIT_CUSTOMIZATION.WEEKDAYS_PREFIX') + names.join(separator)
}

function describeTime(time: string | null) {
  if (!time) return ''
  return `${t('DATE_FMT.TIME_ARTICLE')} ${formatTime(time, false)} ${t(`HABIT_CUSTOMIZATION.DAY_TIME.${getDayTime(time)}`)}`
}

function getDayTime(time: string) {
  const hour = Math.floor(minutesOf(time) / 60)
  // Each bound belongs to the later part: 3:59 is NIGHT, 4:00 MORNING, 12:00 AFTERNOON and 17:00
  // EVENING.
  if (hour < 4) return 'NIGHT'
  if (hour < 12) return 'MORNING'
  return hour < 17 ? 'AFTERNOON' : 'EVENING'
}

/** The text on a habit's card on a day off. */
export function getHabitDescriptionMissed(
  date: string,
  repeatDays: Weekday[] = [],
  type: HabitType = TYPES_HABIT.HABIT,
) {
  const texts = `TODAY.${type === TYPES_HABIT.ROUTINE ? 'ROUTINE_CARD' : 'HABIT_CARD'}.UNACTIVE`
  // Comparing strings orders dates correctly because they are written year first, with leading
  // zeros.
  if (date < today()) return t(`${texts}.BEFORE`)
  if (date > today()) return t(`${texts}.AFTER`)
  const next = findNextDay(date, repeatDays)
  // getMonth counts from 0, so the month texts are keyed from 0 for January.
  const month = t(`DATE_FMT.MONTHS.${parseDate(next).getMonth()}`)
  return t(`${texts}.SAME`, {
    dayWeek: t(`DATE_FMT.DAYS.${weekdayOf(next)}`),
    date: `${month} ${parseDate(next).getDate()}`,
  })
}

/**
 * The list of day names only supplies the offsets, from 0 for the date itself up to one week. If
 * no day matches, as with an empty repeatDays, the date itself is returned.
 */
const findNextDay = (date: string, repeatDays: Weekday[]) =>
  DAYS_NAMES_LIST.map((_, offset) => addDays(date, offset)).find(day => repeatDays.includes(weekdayOf(day))) ?? date

/** "5 glasses", or null without a unit or a value. */
export function getHabitSmallSteps(unit?: string | null, value?: number | null) {
  if (!unit || !value) return null
  // Only values above 1 are plural: 0.5 gives "0.5 hour", 1 gives "1 glass" and 1.5 takes the
  // plural.
  return `${value} ${t(`SMALL_STEPS_UNITS.${value > 1 ? 'PLURAL' : 'SINGULAR'}.${unit}`)}`
}
