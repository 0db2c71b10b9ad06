/*
 * Checks the selectors that join user habits with the catalogue and build the lists for Today, the
 * edit draft and the top lists. One set of fixtures serves nearly all tests, and each test builds
 * its own store from it, so dispatches in one don't reach another. The fixtures contain deliberate
 * gaps, such as ids that the catalogue or the icons lack, and the expected results show what
 * happens to them.
 */
import { aHabit } from '../../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../../testing/habits'
import { createTestStore } from '../../../../testing/store'
import { setDailyHabits } from '@/features/courses/state/slice'
import { setActiveDay } from './calendar-slice'
import { selectSortedTopRoutines, selectTopHabits, rotateByDays } from './catalogue-selectors'
import { selectHabitDraftForEdit } from './edit-draft'
import type { UserHabit } from './records'
import {
  selectAllUserHabitsWithDataHabits,
  selectUserHabit,
  selectUserHabitEvenDeleted,
  selectDateCreationFirstHabit,
} from './selectors'
import { deleteUserHabitAction, editUserHabitAction, setUserHabits } from './slice'
import { isTodayHabit, selectAreHabitsMissing, selectUserHabitsToday } from './today-selectors'

/**
 * The jobs are out of order, and 599 has no counterpart in the catalogue. The joined routine lists
 * 501 before 502 and leaves 599 out.
 */
const routineJobs = [
  { id: 1, habit_job_id: 502 },
  { id: 2, habit_job_id: 501 },
  { id: 3, habit_job_id: 599 },
]
/**
 * Habit 4 points to a catalogue record that doesn't exist, and habit 5 is deleted and has an
 * unknown icon.
 */
const userHabits = [
  aPresetHabit(1, 10, { creation_datetime: '2026-03-03 23:30:00' }),
  aPresetHabit(2, 50, { type: 'routine', users_jobs: routineJobs, repeat_days: ['monday'] }),
  aHabit(3, { name: 'Sing', icon_id: 5, creation_datetime: '2026-03-06 09:00:00' }),
  aPresetHabit(4, 99),
  aHabit(5, { icon_id: 404, is_deleted: true }),
]
const byId = (habits: UserHabit[]) => Object.fromEntries(habits.map(habit => [habit.id, habit]))

const newStore = () =>
  createTestStore({
    habits: {
      categories: [{ id: 1, title: 'Body', order: 1, icon_active: 'body.png', tracking_image: 'water.webp' }],
      habits: { 1: [aCatalogueHabit(10)] },
      routines: { 1: [aCatalogueHabit(50, 'routine'), aCatalogueHabit(51, 'routine')] },
      customIcons: [{ id: 5, icon_active: 'song.png', icon_inactive: 'grey-song.png' }],
      userHabits: byId(userHabits),
      topHabits: [77, 10],
      topRoutines: [50, 77, 51],
    },
  })

test('user habits take names and pictures from the catalogue or from their icon', () => {
  const joined = selectAllUserHabitsWithDataHabits(newStore().getState())
  // Habit 4 is left out because its record is missing. Habit 5 stays with an empty picture, since
  // a custom habit has its own name, and this selector doesn't filter deleted ones.
  expect(joined.map(({ id, name, icon_active, category_id }) => [id, name, icon_active, category_id])).toEqual([
    [1, 'habit 10', 'active-10.png', 1],
    [2, 'routine 50', 'active-50.png', 1],
    [3, 'Sing', 'song.png', null],
    [5, 'Drink Water', '', null],
  ])
  expect(joined[1].jobs?.map(({ id, title }) => [id, title])).toEqual([
    [2, 'Job 1'],
    [1, 'Job 2'],
  ])
})

test('the card of a habit stays the same until that habit changes', () => {
  const { dispatch, getState } = newStore()
  dispatch(setActiveDay('2026-03-09'))
  const before = selectUserHabitsToday(getState())
  // The round trip through JSON gives equal habits with new references, as a reload would. The
  // selector must still return the same array.
  dispatch(setUserHabits(JSON.parse(JSON.stringify(userHabits))))
  expect(selectUserHabitsToday(getState())).toBe(before)

  dispatch(editUserHabitAction({ id: 3, name: 'Hum' }))
  const after = selectUserHabitsToday(getState())
  // Only the card of habit 3 is new. The other cards and the "ADD" item keep their references.
  expect(after.map((item, i) => item === before[i])).toEqual([true, true, false, true])
})

// With one half of the catalogue gone, some habits can't be joined. The list then shows none at
// all instead of a part.
test.each([{ habits: {} }, { routines: {} }])('Today takes no part of the habits for all of them: %j', lost => {
  const state = createTestStore({ habits: { ...newStore().getState().habits, ...lost } }).getState()
  expect(selectAreHabitsMissing(state)).toBe(true)
  expect(selectUserHabitsToday(state)).toEqual([{ id: 'ADD' }])
})

test('Today holds what had begun by the end of its day, and knows on which days each habit rests', () => {
  const { dispatch, getState } = newStore()
  const list = (day: string) => {
    dispatch(setActiveDay(day))
    return selectUserHabitsToday(getState()).map(item => (isTodayHabit(item) ? [item.id, item.isActiveDay] : item.id))
  }
  // 2 March 2026 is a Monday, the one day chosen for habit 2.
  expect(list('2026-03-02')).toEqual([[2, true], 'ADD'])
  // Habit 1 was created at 23:30 on this day and already counts for it.
  expect(list('2026-03-03')).toEqual([[1, true], [2, false], 'ADD'])
  expect(list('2026-03-06')).toEqual([[1, true], [2, false], [3, true], 'ADD'])

  // On this day other weekdays were chosen.
  dispatch(setDailyHabits({ '2026-03-06': { 2: { is_completed: true, times: [] } } }))
  // The stored record of the day takes precedence over `repeat_days`: it names only habit 2, so
  // that one is active on a Friday and the others rest.
  expect(list('2026-03-06')).toEqual([[1, false], [2, true], [3, false], 'ADD'])
})

test('a deleted habit is gone for screens, yet the journal still finds it', () => {
  const { dispatch, getState } = newStore()
  dispatch(deleteUserHabitAction({ id: 2 }))
  const of = { userHabitId: 2 }
  expect(selectUserHabit(getState(), of)).toBeNull()
  expect(selectUserHabitEvenDeleted(getState(), of)).toMatchObject({ name: 'routine 50', is_deleted: true })
  // Habit 2 existed on 2 March but no longer counts once deleted. Habit 1 is next, with its 23:30
  // cut to midnight.
  expect(selectDateCreationFirstHabit(getState())).toEqual(new Date(2026, 2, 3))
})

test('the edit draft offers all days for a habit without any, and names only custom habits', () => {
  const { getState } = newStore()
  const draft = (userHabitId: number) => selectHabitDraftForEdit(getState(), { userHabitId })
  expect(draft(2)).toMatchObject({ id: 2, repeat_days: ['monday'] })
  // The key itself must be absent, because a habit from the catalogue takes its name from there.
  expect(draft(2)).not.toHaveProperty('name')
  expect(draft(3)).toMatchObject({ id: 3, name: 'Sing', icon_id: 5 })
  // Habit 4 can't be joined, so the draft falls back to an empty one with id -1 and all seven
  // days.
  expect(draft(4)).toMatchObject({ id: -1, is_custom: false, times: [], places: null })
  expect(draft(4).repeat_days).toHaveLength(7)
})

test('top lists leave out what the catalogue lacks and turn by one place a day', () => {
  const state = newStore().getState()
  expect(selectTopHabits(state).map(({ id }) => id)).toEqual([10])
  expect(selectSortedTopRoutines(state).map(({ id }) => id)).toEqual([50, 51])
  // Each day moves the last item to the front. After four days a list of four is back at its
  // start.
  const turned = [0, 1, 2, 4].map(days => rotateByDays([1, 2, 3, 4], days).join(''))
  expect(turned).toEqual(['1234', '4123', '3412', '1234'])
})
