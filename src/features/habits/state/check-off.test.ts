import { aHabit } from '../../../../testing/courses'
import { answerRequests, createTestStore, type TestRequest } from '../../../../testing/store'
import { parseDate, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { setDailyHabits } from '@/features/courses/state/slice'
import { fetchMilestones } from '@/features/statistics/state/loading'
import { habitChecked } from './announcements'
import { fetchCalendarProgress } from './calendar-actions'
import { sendSetHabitCompleted, sendSetRoutineCompleted } from './check-off'

const WATER = 7
const ROUTINE = 8

const slot = (id: number, isDone = false): DailyHabitTime => ({
  id,
  time: '08:00',
  is_completed: isDone,
  last_event_datetime: isDone ? '2026-01-01 08:00:00' : null,
})
const job = (id: number) => ({ user_habit_job_id: id, is_completed: false, last_event_datetime: null })
const entry = (...times: DailyHabitTime[]) => ({ is_completed: times.every(time => time.is_completed), times })

/** Water with one of two slots done, and a routine of three jobs: one of five units. */
const aDay = () => ({
  [WATER]: entry(slot(71, true), slot(72)),
  [ROUTINE]: entry({ ...slot(81), jobs: [job(1), job(2), job(3)] }),
})

const setUp = (answers: Parameters<typeof answerRequests>[0] = {}, day = today()) => {
  const store = createTestStore({
    habits: { userHabits: { [WATER]: aHabit(WATER), [ROUTINE]: aHabit(ROUTINE, { type: 'routine' }) } },
    courses: { dailyHabits: { [day]: aDay() } },
    calendar: { progress: { [day]: { date: day, progress: 0.2 } } },
    stats: {
      milestonesDays: [1, 3, 7],
      milestones: { [WATER]: { days_streak: 2, milestone: 2, is_today_in_streak: false, milestone_date: null } },
    },
  })
  const requests = answerRequests({ 'POST courses/habit-completed': () => true, ...answers })
  const shown = () => {
    const { courses, calendar, stats } = store.getState()
    return { day: courses.dailyHabits[day], progress: calendar.progress[day].progress, streak: stats.milestones[WATER] }
  }
  const posts = () => requests.filter(({ path }) => path === 'courses/habit-completed').map(({ body }) => body)
  return { ...store, shown, posts }
}

/** Waits for the follow-up actions. */
const rest = () => new Promise(resolve => setTimeout(resolve, 20))
afterEach(rest)

test('a check shows at once: slot, progress of the day and streak', async () => {
  const { dispatch, shown, posts } = setUp()
  const result = dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))
  expect(shown()).toMatchObject({
    day: { [WATER]: { is_completed: true } },
    progress: 2 / 5,
    streak: { days_streak: 3, milestone: 3 },
  })
  expect(await result).toBe(true)
  expect(posts()).toMatchObject([{ user_habit_id: WATER, user_habit_time_id: 72, time: '08:00', is_completed: true }])
  expect(posts()[0]).not.toHaveProperty('user_habit_job_id')
  expect(await dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))).toBe(false)
  expect(posts()).toHaveLength(1)
})

test.each([
  ['refused', () => false],
  ['without an answer', () => Promise.reject(new Error('offline'))],
])('a check that is %s leaves no trace', async (_, answer) => {
  const { dispatch, shown } = setUp({ 'POST courses/habit-completed': answer })
  const before = shown()
  expect(await dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))).toBe(false)
  expect(await dispatch(sendSetHabitCompleted(WATER, 71, new Date(), false))).toBe(false)
  expect(await dispatch(sendSetRoutineCompleted(ROUTINE, null, null, new Date(), true))).toBe(false)
  expect(shown()).toEqual(before)
})

test('of a routine only the refused job goes back', async () => {
  const { dispatch, shown, posts } = setUp({
    'POST courses/habit-completed': ({ body }) => body.user_habit_job_id !== 2,
  })
  expect(await dispatch(sendSetRoutineCompleted(ROUTINE, null, null, new Date(), true))).toBe(false)
  expect(posts().map(body => body.user_habit_job_id)).toEqual([1, 2, 3])
  expect(shown().day[ROUTINE].times[0].jobs?.map(each => each.is_completed)).toEqual([true, false, true])
  expect(shown()).toMatchObject({ progress: 3 / 5, day: { [ROUTINE]: { is_completed: false } } })
})

test('when the answer is lost on the way, the server is asked what it holds', async () => {
  const held = { ...aDay(), [WATER]: entry(slot(71, true), slot(72, true)) }
  const { dispatch, shown } = setUp({
    'POST courses/habit-completed': () => Promise.reject(new Error('time-out')),
    'GET habits/daily-habits': () => ({ [today()]: held }),
  })
  expect(await dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))).toBe(false)
  await rest()
  expect(shown()).toMatchObject({ day: held, progress: 2 / 5 })
})

test('a streak loaded while a check is on its way is not lowered when the check fails', async () => {
  let answer = (_: boolean) => {}
  const { dispatch, shown, getState } = setUp({
    'POST courses/habit-completed': () => new Promise(resolve => (answer = resolve)),
    'GET stats/milestones': () => ({ [WATER]: { ...getState().stats.milestones[WATER], days_streak: 2 } }),
  })
  const result = dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))
  expect(shown().streak.days_streak).toBe(3)
  await rest()
  await dispatch(fetchMilestones())
  answer(false)
  await result
  expect(shown().streak.days_streak).toBe(2)
})

test.each([[[true, false]], [[true, false, true]], [[true, false, true, false]]])(
  'quick taps %j end in the last one, here and on the server',
  async taps => {
    let held = false
    let delay = 12
    const { dispatch, shown } = setUp({
      // Each request is faster than the previous one, so parallel requests would arrive in reverse order.
      'POST courses/habit-completed': async ({ body }) => {
        await new Promise(resolve => setTimeout(resolve, (delay -= 4)))
        held = body.is_completed
        return true
      },
    })
    const results = taps.map(isDone => dispatch(sendSetHabitCompleted(WATER, 72, new Date(), isDone)))
    expect(await Promise.all(results)).toEqual(taps.map((_, i) => i === taps.length - 1))
    const last = taps[taps.length - 1]
    expect([held, shown().day[WATER].is_completed]).toEqual([last, last])
    expect(shown().streak).toMatchObject(last ? { days_streak: 3, milestone: 3 } : { days_streak: 2, milestone: 2 })
  },
)

test('progress that was asked for before a check does not undo it', async () => {
  let answer = (_: unknown) => {}
  const progress = () => new Promise(resolve => (answer = resolve))
  const { dispatch, shown } = setUp({ 'GET courses/calendar-progress': progress })
  const loading = dispatch(fetchCalendarProgress(today(), today()))
  const answerLoading = answer
  await dispatch(sendSetHabitCompleted(WATER, 72, new Date(), true))
  answerLoading({ [today()]: { date: today(), progress: 0.2 } })
  await loading
  expect(shown().progress).toBe(2 / 5)
})

test('the third complete day reaches the goal; a day counts once, however often it is checked off', async () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})
  const days = ['2026-03-04', '2026-03-05', '2026-03-06']
  const { dispatch, getState } = setUp({}, days[0])
  dispatch(setDailyHabits({ [days[1]]: aDay(), [days[2]]: aDay() }))
  const check = (day: string, id: number, isDone: boolean) =>
    dispatch(sendSetHabitCompleted(WATER, id, parseDate(day), isDone))
  const counts: [number, number][] = []
  for (const day of [days[0], days[0], days[0], days[1], days[2], days[2]]) {
    await Promise.all([check(day, 71, false), check(day, 72, false)])
    await Promise.all([check(day, 71, true), check(day, 72, true)])
    counts.push([getState().habits.countFullCompletions, navigate.mock.calls.length])
  }
  expect(counts).toEqual([
    [1, 0],
    [1, 0],
    [1, 0],
    [2, 0],
    [3, 1],
    [3, 1],
  ])
  expect(navigate).toHaveBeenCalledWith('GOAL_COMPLETED')
  // A past day doesn't change the streak.
  expect(getState().stats.milestones[WATER].days_streak).toBe(2)
})

test('what follows a check hears of it once the server has it', async () => {
  const heard: unknown[] = []
  habitChecked.react(details => () => void heard.push(details))
  let isOnline = false
  const { dispatch } = setUp({ 'POST courses/habit-completed': (_: TestRequest) => isOnline })
  await dispatch(sendSetRoutineCompleted(ROUTINE, 81, 2, new Date(), true))
  isOnline = true
  await dispatch(sendSetRoutineCompleted(ROUTINE, 81, 2, new Date(), true))
  expect(heard).toEqual([{ userHabitId: ROUTINE, type: undefined, day: today(), isCompleted: true }])
})
