import { DAYS, HOURS, HOURS_24, MINUTES, TIME_PERIODS, YEARS } from '@/core/dates/constants'
import { addDays, daysBetween, parseDate as readDate } from '@/core/dates/date'
import { uses24HourClock } from '@/platform/device/clock'
import {
  get24DayCycleIndex,
  getDayCycleIndex,
  getTimeIndexesForDayCycle,
  parseDate,
  parseTime,
} from './date-picker-helpers'
import {
  DATA_TYPES,
  MODE,
  type DataType,
  type PickerData,
  type PickerIndexes,
  type PickerMode,
} from './picker-constants'

/** The row with the text, or the first one if there is none. */
const rowOf = (list: readonly string[], text = '') => Math.max(0, list.indexOf(text))

/** The row of a day between the first and the last one. A day outside gets the nearest row. */
export const rowOfDate = (date: string, startDate: string, endDate: string) =>
  Math.max(0, Math.min(daysBetween(startDate, date), daysBetween(startDate, endDate)) || 0)

type Start = { selectDate: string; selectTime: string; startDate: string; endDate: string }

export function createIndexes({ selectDate, selectTime, startDate, endDate }: Start): PickerIndexes {
  const { year, month, day } = parseDate(selectDate)
  const { hour, minute, timePeriod } = parseTime(selectTime)
  const indexes = {
    day: rowOf(DAYS, day),
    month: Math.max(0, Number(month) - 1 || 0),
    year: rowOf(YEARS, year),
    date: selectDate ? rowOfDate(selectDate, startDate, endDate) : 0,
    hour24: rowOf(HOURS_24, hour),
    hour: rowOf(HOURS, hour),
    minute: rowOf(MINUTES, minute),
    timePeriod: rowOf(TIME_PERIODS, timePeriod),
  }
  return { ...indexes, dayCycle: dayCycleOf(indexes) }
}

const dayCycleOf = ({ hour24, hour, timePeriod }: Omit<PickerIndexes, 'dayCycle'>) =>
  uses24HourClock() ? get24DayCycleIndex(hour24) : getDayCycleIndex(hour, timePeriod)

/** Applies the selected rows, and keeps the hour and the part of the day consistent. */
export function choose(before: PickerIndexes, columns: DataType[], rows: number[], data: PickerData): PickerIndexes {
  let after = { ...before }
  columns.forEach((column, position) => {
    const row = rows[position]
    if (row === before[column]) return
    after[column] = row
    if (column === DATA_TYPES.DAY_CYCLE) {
      if (row !== dayCycleOf(after)) after = { ...after, ...getTimeIndexesForDayCycle(data.dayCycle[row]) }
    } else if (column === DATA_TYPES.HOUR || column === DATA_TYPES.TIME_PERIOD || column === DATA_TYPES.HOUR24) {
      after.dayCycle = dayCycleOf(after)
    }
  })
  return after
}

/** The date of the selected rows: a day at midnight, or a time of today. */
export function getChosenDate(mode: PickerMode, indexes: PickerIndexes, startDate: string): Date {
  if (mode === MODE.DATE_SINGLE) return readDate(addDays(startDate, indexes.date))
  // A day that does not exist, such as 31 April, becomes one of the next month.
  if (mode === MODE.DATE) return new Date(Number(YEARS[indexes.year]), indexes.month, indexes.day + 1)
  const hour = uses24HourClock() ? indexes.hour24 : ((indexes.hour + 1) % 12) + 12 * indexes.timePeriod
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate(), hour, indexes.minute)
}

const FELT: DataType[] = [
  DATA_TYPES.DATE,
  DATA_TYPES.HOUR24,
  DATA_TYPES.HOUR,
  DATA_TYPES.MINUTE,
  DATA_TYPES.TIME_PERIOD,
]

/** Whether a change gives haptic feedback. Day, month and year do not. */
export const isFelt = (before: PickerIndexes, after: PickerIndexes) => FELT.some(type => before[type] !== after[type])
