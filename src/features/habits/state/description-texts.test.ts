/*
 * Pins down the exact English sentences that the text functions build from days, times and units.
 * The table runs each case twice, as one string and as a word list, to show that both forms hold
 * the same text. The tests for days off work with the real current date, so they derive their
 * expected weekday and day of the month from it.
 */
import type { Weekday } from '@/core/dates/constants'
import { addDays, today, weekdayOf } from '@/core/dates/date'
import { getAction, getHabitDescription, getHabitDescriptionMissed, getHabitSmallSteps } from './description-texts'

// Fixes the 12-hour clock, so that 17:00 reads 5:00 whatever the device prefers.
jest.mock('@/platform/device/clock', () => ({ uses24HourClock: () => false }))

const DAYS: Weekday[] = ['monday', 'wednesday', 'friday']

// The times sit at the edges of the parts of the day: 03:59 is still night, 04:00 is morning,
// 12:00 afternoon, 17:00 evening. Two days get long names, three get short ones.
test.each<[Weekday[], string | null, string]>([
  [['monday', 'thursday'], '03:59', 'on Monday and Thursday at 3:59 at night'],
  [DAYS, '04:00', 'on Mon, Wed, Fri at 4:00 in the morning'],
  [DAYS, '11:59', 'on Mon, Wed, Fri at 11:59 in the morning'],
  [DAYS, '12:00', 'on Mon, Wed, Fri at 12:00 in the afternoon'],
  [DAYS, '17:00', 'on Mon, Wed, Fri at 5:00 in the evening'],
  [[...DAYS, 'tuesday', 'thursday', 'saturday', 'sunday'], null, 'every day '],
])('%j at %s', (repeat_days, time, expected) => {
  const text = getHabitDescription({ action: 'sing', repeat_days, time, place: 'at home' })
  expect(text).toBe(`I'll sing ${expected} at home`)
  // Each word of the list carries its own trailing space, so the joined list ends with one space
  // more than the text.
  expect(getHabitDescription({ action: 'sing', repeat_days, time, place: 'at home', splitText: true }).join('')).toBe(
    `${text} `,
  )
})

test('the name of a routine is no verb', () => {
  expect(getAction({ name: 'Drink water', type: 'habit' })).toBe('drink water')
  expect(getAction({ name: 'Calm evening', type: 'routine' })).toBe('do my calm evening routine')
})

test('a habit that rests today says when to come back', () => {
  const inTwoDays = weekdayOf(addDays(today(), 2))
  const name = inTwoDays[0].toUpperCase() + inTwoDays.slice(1)
  // Number drops a leading zero: "05" is written as 5 in the sentence.
  const dayOfMonth = Number(addDays(today(), 2).slice(-2))
  expect(getHabitDescriptionMissed(today(), [inTwoDays])).toMatch(new RegExp(`on ${name}, [A-Z][a-z]+ ${dayOfMonth}$`))
  expect(getHabitDescriptionMissed(addDays(today(), -1), [], 'routine')).toMatch(/took a break from your new routine/)
  expect(getHabitDescriptionMissed(addDays(today(), 1), [])).toMatch(/will take a break from your new habit/)
})

test('small steps', () => {
  const steps = [getHabitSmallSteps('glass', 1), getHabitSmallSteps('glass', 5), getHabitSmallSteps('hour', 0.5)]
  expect(steps).toEqual(['1 glass', '5 glasses', '0.5 hour'])
  expect([getHabitSmallSteps('glass', 0), getHabitSmallSteps(null, 5)]).toEqual([null, null])
})
