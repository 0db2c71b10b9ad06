import { DAYS, HOURS, HOURS_24, MINUTES, TIME_24_REGEX, TIME_PERIODS, TIME_REGEX, YEARS } from '@/core/dates/constants'
import { addDays, daysFromTo, parseDate as readDate, today, weekdayOf } from '@/core/dates/date'
import { formatTime } from '@/core/dates/time'
import { t } from '@/core/texts'
import { uses24HourClock } from '@/platform/device/clock'
import {
  DATA_TYPES,
  MODE,
  type DataType,
  type PickerData,
  type PickerIndexes,
  type PickerMode,
} from './picker-constants'

const { DAY, MONTH, YEAR, DATE, HOUR24, HOUR, MINUTE, TIME_PERIOD, DAY_CYCLE } = DATA_TYPES

const timeMode: DataType[] = uses24HourClock() ? [HOUR24, MINUTE] : [HOUR, MINUTE, TIME_PERIOD]
const timeModeWithDayCycle = [DAY_CYCLE, ...timeMode]
const MODE_ARRAYS: Partial<Record<string, DataType[]>> = {
  [MODE.DATE]: [DAY, MONTH, YEAR],
  [MODE.DATE_SINGLE]: [DATE],
  [MODE.TIME]: timeMode,
}

/** The columns of a mode, from left to right. */
export const getModeArray = (mode: PickerMode, hasDayCycle = false) =>
  mode === MODE.TIME && hasDayCycle ? timeModeWithDayCycle : MODE_ARRAYS[mode]

export function parseDate(text: string) {
  const [year, month, day] = text.split('-')
  return { year, month, day }
}

/** Hour, minute and period as the device's clock shows them. */
export function parseTime(text: string): { hour?: string; minute?: string; timePeriod?: string } {
  const [, hour, minute, timePeriod] = (uses24HourClock() ? TIME_24_REGEX : TIME_REGEX).exec(formatTime(text)) ?? []
  return { hour, minute, timePeriod }
}

export function generateDateData(first: string, last: string) {
  const now = today()
  const yesterday = addDays(now, -1)
  return daysFromTo(first, last).map(day => {
    if (day === yesterday) return t('DATE_FMT.YESTERDAY')
    if (day === now) return t('DATE_FMT.TODAY')
    const date = readDate(day)
    const month = t<string[]>('DATE_FMT.MONTHS_SHORT')[date.getMonth()]
    return `${t(`DATE_FMT.DAYS_SHORT_3.${weekdayOf(day)}`)} ${date.getDate()} ${month}`
  })
}

/** Night, morning, day and evening have six hours each. */
export const get24DayCycleIndex = (hour: number) => Math.floor(hour / 6)

/** The same for row indexes of the 12-hour clock, where "12" is the last row but the first hour. */
export const getDayCycleIndex = (hourIndex: number, periodIndex: number) =>
  get24DayCycleIndex(((hourIndex + 1) % 12) + 12 * periodIndex)

const DAY_CYCLE_KEYS = ['NIGHT', 'MORNING', 'DAY', 'EVENING']

const dayCycleLabels = () => DAY_CYCLE_KEYS.map(key => t(`DATE_FMT.DAY_CYCLE.${key}`))

/** The rows of the time columns for the start of a part of the day; undefined for any other text. */
export function getTimeIndexesForDayCycle(label: string): Partial<PickerIndexes> | undefined {
  const part = dayCycleLabels().indexOf(label)
  if (part < 0) return undefined
  const hour = part * 6
  if (uses24HourClock()) return { hour24: hour, minute: 0 }
  return { hour: (hour + 11) % 12, minute: 0, timePeriod: hour < 12 ? 0 : 1 }
}

export const createPickerData = (startDate: string, endDate: string): PickerData => ({
  day: DAYS,
  month: t<string[]>('DATE_FMT.MONTHS_SHORT'),
  year: YEARS,
  date: generateDateData(startDate, endDate),
  hour24: HOURS_24,
  hour: HOURS,
  minute: MINUTES,
  timePeriod: TIME_PERIODS,
  dayCycle: dayCycleLabels(),
})
