/*
 * Runs the loading thunks and the calendar thunks against a test store whose requests are answered
 * by handlers given per path. The tests dispatch a thunk, then compare the resulting state or the
 * recorded requests with what is expected. Several of them depend on order: answers are replaced
 * between two loads, or the store changes while a request is still open. Dates are fixed strings
 * where a range is checked and relative to today for the reload.
 */
import { aHabit } from '../../../../testing/courses'
import { aCatalogueHabit } from '../../../../testing/habits'
import { answerRequests, createTestStore } from '../../../../testing/store'
import { addDays, today } from '@/core/dates/date'
import { fetchCalendarProgress, fetchReloadCalendarProgress, synchronizeTodayDate } from './calendar-actions'
import { getIsFuture } from './calendar-selectors'
import { setActiveDay } from './calendar-slice'
import { fetchAllHabits, fetchHabitsCustomIcons, fetchUsersHabits } from './loading'
import { addUserHabit } from './slice'

const category = (id: number, order: number, title: string) => ({
  id,
  order,
  title,
  icon_active: '',
  tracking_image: '',
})

test('a half of the catalogue that does not load stays as it was', async () => {
  const { dispatch, getState } = createTestStore()
  const habits = [{ ...category(1, 2, 'Body'), habits: [aCatalogueHabit(10)] }]
  // Category 1 arrives from both requests under different titles. The routines' title wins,
  // because `fetchAllHabits` merges routines first and keeps the first entry. Order 1 then puts
  // "Mind" in front.
  const routines = [
    { ...category(1, 2, 'Body and soul'), habits: [] },
    { ...category(2, 1, 'Mind'), habits: [aCatalogueHabit(50, 'routine')] },
  ]
  answerRequests({ 'GET habits/all-habits': () => habits, 'GET habits/all-routines': () => routines })
  await dispatch(fetchAllHabits())
  expect(getState().habits.categories.map(({ title }) => title)).toEqual(['Mind', 'Body and soul'])

  // Only the habits are answered now, so the routines fail with 404. Category 1 takes its new
  // data, while category 2 survives because the stored routines still contain it.
  answerRequests({ 'GET habits/all-habits': () => [{ ...habits[0], habits: [aCatalogueHabit(11)] }] })
  await expect(dispatch(fetchAllHabits())).rejects.toMatchObject({ status: 404 })
  expect(getState().habits).toMatchObject({ habits: { 1: [{ id: 11 }] }, routines: { 2: [{ id: 50 }] } })
  expect(getState().habits.categories.map(({ id }) => id)).toEqual([2, 1])

  const before = getState().habits
  answerRequests({})
  await expect(dispatch(fetchAllHabits())).rejects.toThrow()
  // `toBe` compares references: a load in which both halves fail must leave the very same state
  // object, although the thunk still dispatches the stored data.
  expect(getState().habits).toBe(before)
})

test('a habit that was added while the list was loading is not lost', async () => {
  const { dispatch, getState } = createTestStore()
  const onServer = [aHabit(1)]
  answerRequests({ 'GET habits/users-habits': () => [...onServer] })
  // Not awaited, so that the habit is added while the first request is under way. The thunk then
  // finds a changed collection and asks again, and the second response contains both habits.
  const loading = dispatch(fetchUsersHabits())
  onServer.push(aHabit(2))
  dispatch(addUserHabit(aHabit(2)))
  await loading
  expect(Object.keys(getState().habits.userHabits)).toEqual(['1', '2'])
  expect(Object.keys(getState().courses.habitsCourseInfo)).toEqual(['1', '2'])
})

test('custom icons load when there are none or when the caller insists', async () => {
  const { dispatch, getState } = createTestStore()
  const icon = (name: string) => ({ id: 1, icon_active: name, icon_inactive: '' })
  let icons = [icon('old.png')]
  const requests = answerRequests({ 'GET habits/custom-icons': () => icons })
  const load = async (force: boolean) => {
    await dispatch(fetchHabitsCustomIcons(force))
    return getState().habits.customIcons[0].icon_active
  }
  expect(await load(false)).toBe('old.png')
  icons = [icon('new.png')]
  // Without `force` the stored icon is returned and nothing is requested. That is why three loads
  // make two requests.
  expect([await load(false), await load(true)]).toEqual(['old.png', 'new.png'])
  expect(requests).toHaveLength(2)
})

test('after a load every day of the range has an entry, over the end of the month and the change of clocks', async () => {
  const { dispatch, getState } = createTestStore()
  // The server knows one day of five. The others must still get an entry with null, and stepping
  // through the days must neither skip nor repeat one around 29 March.
  answerRequests({ 'GET courses/calendar-progress': () => ({ '2026-03-29': { date: '2026-03-29', progress: 0.5 } }) })
  await dispatch(fetchCalendarProgress('2026-03-28', '2026-04-01'))
  const days = Object.values(getState().calendar.progress).sort((a, b) => (a.date < b.date ? -1 : 1))
  expect(days.map(({ date, progress }) => [date.slice(5), progress])).toEqual([
    ['03-28', null],
    ['03-29', 0.5],
    ['03-30', null],
    ['03-31', null],
    ['04-01', null],
  ])
  // With a habit id the result goes to `habitProgress` under that id.
  await dispatch(fetchCalendarProgress('2026-03-29', '2026-03-29', 7))
  expect(getState().calendar.habitProgress[7]).toEqual({ '2026-03-29': { date: '2026-03-29', progress: 0.5 } })
})

test('a reload also brings the days that have begun since the last one', async () => {
  const progress = { [addDays(today(), -3)]: { date: addDays(today(), -3), progress: 1 } }
  const { dispatch } = createTestStore({ calendar: { progress } })
  const requests = answerRequests({})
  // No answer is defined, so the load fails. That doesn't matter here, as only the dates in the
  // request are checked.
  await dispatch(fetchReloadCalendarProgress()).catch(() => {})
  expect(requests[0].query).toMatchObject({ start_date: addDays(today(), -3), end_date: today() })
})

test('years of days are asked for in parts that the back end answers', async () => {
  const { dispatch, getState } = createTestStore()
  const requests = answerRequests({
    'GET courses/calendar-progress': ({ query: { end_date } }) => ({ [end_date]: { date: end_date, progress: 1 } }),
  })
  await dispatch(fetchCalendarProgress('2024-01-01', '2026-03-10'))
  // The range has 800 days, exactly two full parts of 400: the first ends 399 days after its
  // start, and no empty third part may follow.
  expect(requests.map(({ query }) => [query.start_date, query.end_date])).toEqual([
    ['2024-01-01', '2025-02-03'],
    ['2025-02-04', '2026-03-10'],
  ])
  const { progress } = getState().calendar
  expect([progress['2025-02-03'].progress, progress['2026-03-10'].progress]).toEqual([1, 1])
})

test('at midnight Today moves on, also when the new day was already chosen', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 28, 23, 59) })
  const { dispatch, getState } = createTestStore()
  // The elements are evaluated from left to right, so the state is read after the dispatch.
  const move = () => [dispatch(synchronizeTodayDate()), getState().calendar.activeDay, getIsFuture(getState())]
  dispatch(setActiveDay('2026-03-29'))
  expect(getIsFuture(getState())).toBe(true)
  jest.setSystemTime(new Date(2026, 2, 29, 0, 0))
  // The active day keeps its value, but it is no longer in the future. A second call on the same
  // day reports false.
  expect(move()).toEqual([true, '2026-03-29', false])
  expect(move()).toEqual([false, '2026-03-29', false])
  jest.setSystemTime(new Date(2026, 2, 30, 0, 0))
  expect(move()).toEqual([true, '2026-03-30', false])
  jest.useRealTimers()
})
