/*
 * Checks the path from a date or time to wheel rows, through turned wheels, and back to a `Date`.
 * The time cases reload the modules for each clock, because the columns are fixed at load, and
 * compare both the texts shown and the time meant. The later tests cover the day modes, which do
 * not depend on the clock, and the labels of a list of days.
 */
import { formatDate, today } from '@/core/dates/date'
import type { DataType, PickerMode } from './picker-constants'

/**
 * Needed by `createIndexes`, but without effect on the time cases, since the mode "time" reads
 * only hour, minute and period.
 */
const DAYS = { selectDate: '2026-01-01', startDate: '2026-01-01', endDate: '2026-01-02' }

/** The clock of the device is read once, when the modules load. */
function loadPicker(is24HourClock: boolean) {
  // Without the reset, `require` would return cached modules whose columns belong to the previous
  // clock. `doMock` must come before the `require` calls, and unlike `mock` it is not hoisted, so
  // it can use the parameter.
  jest.resetModules()
  jest.doMock('@/platform/device/clock', () => ({ uses24HourClock: () => is24HourClock }))
  const helpers = require('./date-picker-helpers') as typeof import('./date-picker-helpers')
  const choice = require('./date-time-choice') as typeof import('./date-time-choice')
  const data = helpers.createPickerData('2026-01-01', '2026-01-02')

  /** Opens the wheels at a time, turns some of them, and reads what they then show and mean. */
  return (selectTime: string, turned: Partial<Record<DataType, string>>) => {
    const columns = helpers.getModeArray('time', true)!
    const before = choice.createIndexes({ ...DAYS, selectTime })
    // Wheels that were not turned keep their old row, which is how `choose` tells them apart.
    const rows = columns.map(type => (turned[type] ? data[type].indexOf(turned[type]) : before[type]))
    const after = choice.choose(before, columns, rows, data)
    const shown = columns.map(type => data[type][after[type]]).join(' ')
    return [shown, formatDate(choice.getChosenDate('time', after, ''), 'YYYY-MM-DD HH:mm')]
  }
}

// Turning to another part of the day jumps to its first hour: Night from 20:00 gives 00:00.
// Columns apply from left to right, so Day with minute 45 first becomes 12:00 and then 12:45. On
// the 12-hour clock, "12" is row 11, and (11 + 1) % 12 = 0, so 11:15 AM turned to 12 becomes
// 00:15, at Night.
it.each<[boolean, string, Partial<Record<DataType, string>>, string, string]>([
  [true, '20:00', {}, 'Evening 20 00', '20:00'],
  [true, '20:00', { dayCycle: 'Night' }, 'Night 00 00', '00:00'],
  [true, '08:30', { minute: '59' }, 'Morning 08 59', '08:59'],
  [true, '08:30', { hour24: '12' }, 'Day 12 30', '12:30'],
  [true, '08:30', { dayCycle: 'Day', minute: '45' }, 'Day 12 45', '12:45'],
  [false, '20:00', {}, 'Evening 8 00 PM', '20:00'],
  [false, '20:00', { dayCycle: 'Night' }, 'Night 12 00 AM', '00:00'],
  [false, '11:15', { hour: '12' }, 'Night 12 15 AM', '00:15'],
  [false, '00:15', { timePeriod: 'PM' }, 'Day 12 15 PM', '12:15'],
  [false, '05:00', { hour: '6' }, 'Morning 6 00 AM', '06:00'],
])('with a 24-hour clock: %s, from %s, turned to %j', (is24HourClock, time, turned, shown, meant) => {
  expect(loadPicker(is24HourClock)(time, turned)).toEqual([shown, `${today()} ${meant}`])
})

// 31 April rolls over to 1 May in the `Date` constructor. 2 April is 13 days after the start, but
// the last day is 12 after it, so the row is clamped to 12, which is 1 April.
it.each<[PickerMode, string, string]>([
  ['date', '2024-02-29', '2024-02-29'],
  ['date', '1990-04-31', '1990-05-01'],
  ['dateSingle', '2026-03-30', '2026-03-30'], // the clocks change in between
  ['dateSingle', '2026-04-02', '2026-04-01'], // after the last day
])('reads a day of the mode %s from %s', (mode, selectDate, meant) => {
  const { createIndexes, getChosenDate } = require('./date-time-choice') as typeof import('./date-time-choice')
  const startDate = '2026-03-20'
  const indexes = createIndexes({ selectDate, selectTime: '20:00', startDate, endDate: '2026-04-01' })
  expect(formatDate(getChosenDate(mode, indexes, startDate), 'YYYY-MM-DD HH:mm')).toBe(`${meant} 00:00`)
})

it('names yesterday and today in a list of days', () => {
  // Months count from zero, so this is 8 June, one minute before midnight in local time. West of
  // Greenwich it is already 9 June in UTC, so "Today" must come from the local date.
  jest.useFakeTimers({ now: new Date(2026, 5, 8, 23, 59) })
  const { generateDateData } = require('./date-picker-helpers') as typeof import('./date-picker-helpers')
  expect(generateDateData('2026-06-06', '2026-06-10')).toEqual([
    'Sat 6 Jun',
    'Yesterday',
    'Today',
    'Tue 9 Jun',
    'Wed 10 Jun',
  ])
  jest.useRealTimers()
})
