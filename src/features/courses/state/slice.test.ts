/*
 * Checks how the courses reducer marks habits, keeps days and progress, and records completions
 * and drafts. Each test folds a list of actions over a starting state with `run` and looks at the
 * state that comes out, often feeding it into a second `run`. The clock is fixed before each test,
 * because the reducer stamps marks and course starts with the current time.
 */
import { aModule, pagesOf } from '../../../../testing/courses'
import type { AppState } from '@/app/store/state'
import { addDays } from '@/core/dates/date'
import type { DailyHabitEntry } from './records'
import { coursesReducer, getDay, initialCoursesState, type CoursesState } from './slice'
import {
  setChapterDraft,
  setCompletedChapter,
  setCompletedModule,
  setDailyHabits,
  setDailyProgress,
  setDidStarted,
  setHabitCompleted,
  setModuleData,
  setModules,
  setRoutineCompleted,
} from './slice'

const DAY = '2026-03-08'
/**
 * The ids match the entries built below: habit 7 with time slot 5. Tests spread this mark and
 * override just what they vary.
 */
const MARK = { userHabitId: 7, userHabitTimeId: 5, isCompleted: true, date: DAY }
const COMPLETED = { userHabitId: 7, idCourse: 1, versionCourse: 1, idModule: 11, idChapter: 111, date: '2026-03-10' }
/**
 * Folds the actions from left to right, so their order in the list matters. Passing an earlier
 * result as `state` continues from it.
 */
const run = (actions: Parameters<typeof coursesReducer>[1][], state: CoursesState = initialCoursesState) =>
  actions.reduce(coursesReducer, state)

// The clock stands two days after `DAY` (month index 2 is March), so a test can tell the time of
// marking from the day that is marked.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 9, 30) }))
afterEach(() => jest.useRealTimers())

test('a routine is done with its last job and open again with the first one taken back', () => {
  const job = (user_habit_job_id: number, is_completed: boolean) => ({ user_habit_job_id, is_completed })
  const entry: DailyHabitEntry = {
    is_completed: false,
    times: [{ id: 5, time: null, is_completed: false, jobs: [job(1, true), job(2, false)] }],
  }
  // Job 1 is already done here, so job 2 is the last one missing.
  const open = run([setDailyHabits({ [DAY]: { 7: entry } })])
  // Without `eventDatetime` the job gets the current time, hence 10 March 09:30 on an entry of 8
  // March.
  const done = run([setRoutineCompleted({ ...MARK, userHabitJobId: 2 })], open)
  expect(done.dailyHabits[DAY][7]).toMatchObject({
    is_completed: true,
    times: [{ is_completed: true, jobs: [{}, { is_completed: true, last_event_datetime: '2026-03-10 09:30:00' }] }],
  })
  // Job 2 stays done, but one open job is enough to reopen the slot, and the open slot reopens the
  // day's entry.
  const back = run([setRoutineCompleted({ ...MARK, userHabitJobId: 1, isCompleted: false })], done)
  expect(back.dailyHabits[DAY][7]).toMatchObject({ is_completed: false, times: [{ is_completed: false }] })
})

test('a mark on a day or habit that is not loaded changes nothing', () => {
  const state = run([setDailyHabits({ [DAY]: {} })])
  // The first mark meets a loaded day without habit 7, the second a day that was never loaded.
  const marked = run([setHabitCompleted(MARK), setHabitCompleted({ ...MARK, date: '2026-01-01' })], state)
  // `toBe` compares references: a mark without a target must not even produce a new object, or
  // selectors that depend on it would recompute.
  expect(marked.dailyHabits).toBe(state.dailyHabits)
})

test('years of days stay at hand, and each can still be marked', () => {
  // Counts backwards: index 0 is `DAY` itself and index 399 is the day 399 days before it.
  const days = Array.from({ length: 400 }, (_, i) => addDays(DAY, -i))
  const entry = { is_completed: false, times: [{ id: 5, time: null, is_completed: false }] }
  const state = run([
    setDailyHabits(Object.fromEntries(days.map(day => [day, { 7: entry }]))),
    setHabitCompleted({ ...MARK, date: days[399] }),
    setHabitCompleted(MARK),
  ])
  // `getDay` looks in the recent days first and then in the earlier ones, so the test doesn't
  // depend on where a day is held.
  const isDone = days.map(day => getDay({ courses: state } as AppState, day)?.[7].is_completed)
  expect(isDone).toEqual(days.map((_, i) => i === 0 || i === 399))
})

test('the progress of ten days is kept, a day loaded again counts as new', () => {
  // `id` is the key inside the day's progress and defaults to the day number, so loading a day
  // with another id adds an entry instead of replacing one.
  const load = (day: number, progress = 0, id = day) =>
    setDailyProgress({ date: `2026-03-${day}`, dailyProgress: { [id]: { progress } }, withUpdatePosition: true })
  const ten = Array.from({ length: 10 }, (_, i) => load(10 + i))
  // Days 10 to 19 fill the ten places. Loading day 10 again moves it behind day 19, so day 20
  // pushes out day 11, now the oldest.
  const { dailyProgress } = run([...ten, load(10, 1, 1), load(20)])
  expect(Object.keys(dailyProgress)).toHaveLength(10)
  expect(dailyProgress['2026-03-11']).toBeUndefined()
  // The second load is merged into the first: key 10 survives beside the new key 1.
  expect(dailyProgress['2026-03-10']).toEqual({ 10: { progress: 0 }, 1: { progress: 1 } })
})

test('completions join those of other habits and of the map', () => {
  // `module_completions` starts as an empty list, the form the server may send, and has to end up
  // as a record keyed by habit.
  const module = { ...aModule(11, ['intention', undefined], { 8: [1] }), module_completions: [] }
  const journey = { id: 11, module_number: 1, is_completed: false, journey_title: '', chapters: [] }
  // The page data is loaded too, because the chapter's title and number are looked up there;
  // without it they would be an empty string and -1.
  const loaded = run([setModules({ 1: { 1: [module] } }), setModuleData(pagesOf(module))])
  const state = run([setCompletedChapter(COMPLETED), setCompletedModule(COMPLETED)], {
    ...loaded,
    journeyData: { 7: [journey] },
  })
  const [completed] = state.modules[1][1]
  expect(completed.chapter_completions).toMatchObject({
    7: { 111: { chapter_title: 'Chapter 111', chapter_number: 1, date: '2026-03-10' } },
    8: { 111: { date: '2026-03-01' } },
  })
  expect(completed.module_completions).toEqual({ 7: { user_habit_id: 7, date: '2026-03-10' } })
  expect(state.journeyData[7][0].is_completed).toBe(true)
})

test('a completion makes up no module list for a course that is not loaded', () => {
  // A list holding just the completed module would pass for the whole course, so `modules` has to
  // stay empty.
  expect(run([setCompletedModule(COMPLETED), setCompletedChapter(COMPLETED)]).modules).toEqual({})
})

test('the start of a course is set once, and answers of other pages stay', () => {
  const first = run([setDidStarted(7), setChapterDraft({ userHabitId: 7, idPage: 1, content: { text: 'a' } })])
  // Two days later the second `setDidStarted` finds a date already set and leaves 10 March in
  // place.
  jest.setSystemTime(new Date(2026, 2, 12))
  const { habitsCourseInfo } = run(
    [setDidStarted(7), setChapterDraft({ userHabitId: 7, idPage: 2, content: { text: 'b' } })],
    first,
  )
  expect(habitsCourseInfo[7]).toMatchObject({
    userHabitId: 7,
    didStarted: '2026-03-10',
    chapterDraft: { 1: { idPage: 1, content: { text: 'a' } }, 2: { idPage: 2, content: { text: 'b' } } },
  })
})
