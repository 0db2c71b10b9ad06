/*
 * Checks how slots are filled, moved, added and removed, by comparing short texts of id and time.
 * The ids show whether a slot was reused or newly made.
 */
import type { UserHabitTimeDraft } from './records'
import { changeFrequency, putTime, removeTime } from './time-slots'

/** "08:00" creates a slot with that time, "" one without. The ids identify the slots. */
const slots = (...times: string[]): UserHabitTimeDraft[] =>
  times.map((time, id) => ({ id, time: time || null, reminder: null, has_notify: false }))
/**
 * A slot without an id reads "new", and one without a time ends in a space. Null passes through
 * for the refused change.
 */
const read = (list: UserHabitTimeDraft[] | null) => list && list.map(({ id, time }) => `${id ?? 'new'} ${time ?? ''}`)

// The index counts in sorted order: in the last row, index 0 is 07:05 with id 2, which becomes
// 22:00 and moves behind 21:30.
test.each([
  ['a new time fills the first free slot', ['08:00', ''], '07:00', undefined, ['1 07:00', '0 08:00']],
  ['or gets one of its own', ['08:00'], '21:00', undefined, ['0 08:00', 'new 21:00']],
  ['a changed time moves to its place', ['21:30', '', '07:05'], '22:00', 0, ['0 21:30', '2 22:00', '1 ']],
])('%s', (_, before, time, index, after) => {
  expect(read(putTime(slots(...before), { time, reminder: null, has_notify: false }, index))).toEqual(after)
})

// Only shrinking sorts the slots. Three set times don't fit into two slots, hence null.
test.each<[string[], number, string[] | null]>([
  [['12:00', '08:00'], 4, ['0 12:00', '1 08:00', 'new ', 'new ']],
  [['', '08:00', ''], 2, ['1 08:00', '0 ']],
  [['08:00', '12:00', '18:00'], 2, null],
])('%j done %d times a day', (before, count, after) => {
  expect(read(changeFrequency(slots(...before), count))).toEqual(after)
})

// The second removal would leave no slot where one is needed, so slot 0 stays and loses its time.
test('as many slots stay as the habit is done a day', () => {
  const two = removeTime(slots('08:00', '12:00'), 1, 1)
  expect(read(two)).toEqual(['0 08:00'])
  expect(read(removeTime(two, 0, 1))).toEqual(['0 '])
})
