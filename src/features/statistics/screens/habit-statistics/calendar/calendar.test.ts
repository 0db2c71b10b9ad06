/*
 * Checks the calendar's pure date functions with fixed days, so the results don't depend on the
 * clock. Month rows, month arithmetic and the value shown for a day are tested separately.
 */
import { DAYS_NAMES_LIST } from '@/core/dates/constants'
import { getDayValue } from './day-look'
import { addMonths, lastDayOf, monthOf, weeksOf } from './months'

// 1 May 2026 is a Friday, so five empty cells come first: 5 + 31 = 36 cells need six rows.
// February 2026 starts on a Sunday and fills exactly four.
it('puts the days of a month under their weekdays, in four to six rows', () => {
  const first = (month: string) => weeksOf(month)[0].map(day => day?.slice(8) ?? '')
  expect(first('2026-05-01')).toEqual(['', '', '', '', '', '01', '02'])
  expect(weeksOf('2026-05-01').at(-1)).toEqual(['2026-05-31', null, null, null, null, null, null])
  expect(['2026-02-01', '2026-03-01', '2026-05-01'].map(month => weeksOf(month).length)).toEqual([4, 5, 6])
})

it('turns over years and leap days', () => {
  expect([
    addMonths('2026-12-01', 1),
    addMonths('2026-01-01', -1),
    monthOf('2028-02-29'),
    lastDayOf('2028-02-01'),
  ]).toEqual(['2027-01-01', '2025-12-01', '2028-02-01', '2028-02-29'])
})

it.each([
  // Today is Wednesday; the habit was created on Monday the 2nd.
  ['before the first day', '2026-03-01', undefined, null],
  ['not loaded yet', '2026-03-02', undefined, null],
  ['half done', '2026-03-03', 0.5, 0.5],
  ['past, not planned', '2026-03-03', null, null],
  ['today, nothing reported', '2026-03-04', null, 0],
  ['today, done', '2026-03-04', 1, 1],
  ['still to come', '2026-03-05', undefined, 0],
  ['to come, a day off', '2026-03-08', undefined, null],
])('shows a day %s', (_, day, progress, value) => {
  // Leaves out Sunday, the first name in the list, which makes 8 March 2026 the day off.
  const repeatDays = DAYS_NAMES_LIST.slice(1)
  expect(getDayValue(day, progress, { repeatDays, creationDay: '2026-03-02', today: '2026-03-04' })).toBe(value)
})
