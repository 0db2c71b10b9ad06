/*
 * Tests the selectors that derive a user's place in a course, the course to go on with and the
 * progress of a day. Each test builds a store through stateWith, reads its state once or more and
 * calls selectors on it without dispatching anything. The clock is fixed, so "today" and the
 * active day are both 2026-03-10.
 */
import type { AppState } from '@/app/store/state'
import { aHabit, aModule } from '../../../../testing/courses'
import { createTestStore } from '../../../../testing/store'
import {
  selectCourseForReadInstruction,
  selectHabitForNavigateToCourse,
  selectHabitsWithActiveCourses,
  selectIsCompletedChapterByType,
} from './all-courses-selectors'
import {
  selectDailyHabitNextProgress,
  selectHabitCountComplete,
  selectIsMissPrevCompletion,
  selectLastCompletedDate,
  selectPrevExecutionDay,
} from './daily-selectors'
import { getSettingsChapterInfo, selectChapterToSetup } from './journey-selectors'
import {
  selectActiveChapterNumber,
  selectCurrentModuleId,
  selectIsLastModule,
  selectIsModuleCompleted,
} from './position-selectors'
import type { CourseModule, DailyHabitTime } from './records'
import { defaultHabitCourseInfo } from './slice'

// Months count from 0, so 2 is March. The time is 9:00 local time, later than the completions used
// below.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 9) }))
afterEach(() => jest.useRealTimers())

const of = { userHabitId: 7 }
const started = (userHabitId: number, didStarted: string | null) => ({
  [userHabitId]: { ...defaultHabitCourseInfo, userHabitId, didStarted },
})

/**
 * The modules are stored for course 1, version 1. Habit 9 follows version 2 and so finds no
 * modules, which keeps it out of the results across habits.
 */
function stateWith(modules: CourseModule[], courses: Partial<AppState['courses']> = {}) {
  const habits = [aHabit(7), aHabit(8), aHabit(9, { base_course_version: 2 })]
  return createTestStore({
    habits: { userHabits: Object.fromEntries(habits.map(habit => [habit.id, habit])) },
    courses: { modules: { 1: { 1: modules } }, ...courses },
    calendar: { activeDay: '2026-03-10' },
  }).getState()
}

const three = [undefined, undefined, undefined]
// All rows are seen from habit 7. In the gap row modules 1 and 3 are completed for it, and the
// chapters done in module 2 belong to habit 8, so its place is module 2, chapter 1. In the next
// row chapters 1 and 3 of four are done, which makes 2 the active one and not 4. With everything
// done the last module stays current, but there is no active chapter.
test.each<[string, CourseModule[], object]>([
  ['an empty course', [], { module: null, chapter: 1, isLast: false, isCompleted: false }],
  [
    'a gap: the first open module counts',
    [aModule(1, three, {}, [7]), aModule(2, three, { 8: [1, 2] }), aModule(3, three, {}, [7])],
    { module: 2, chapter: 1, isLast: false, isCompleted: false },
  ],
  [
    'a chapter left out: it comes next',
    [aModule(1, [...three, undefined], { 7: [1, 3] })],
    { module: 1, chapter: 2, isLast: true, isCompleted: false },
  ],
  [
    'everything done',
    [aModule(1, three, {}, [7]), aModule(2, three, { 7: [1, 2, 3] }, [7])],
    { module: 2, chapter: null, isLast: true, isCompleted: true },
  ],
])('place in %s', (_, modules, expected) => {
  const state = stateWith(modules)
  expect({
    module: selectCurrentModuleId(state, of),
    chapter: selectActiveChapterNumber(state, of),
    isLast: selectIsLastModule(state, of),
    isCompleted: selectIsModuleCompleted(state, of),
  }).toEqual(expected)
})

test('the chapter to set up is the first open one for days, time and place', () => {
  const modules = [
    aModule(1, ['intention', 'reward'], { 7: [1], 8: [2] }),
    aModule(2, ['reward', 'intention'], { 7: [1] }),
  ]
  const state = stateWith(modules)
  // Habit 7 has done the intention chapter of module 1, so the one in module 2 is next. It is the
  // second chapter there, after a reward chapter.
  expect(selectChapterToSetup(state, of)).toEqual({ idModule: 2, numberChapter: 2 })
  expect(getSettingsChapterInfo(state, { ...of, chapterType: 'reward' })).toEqual({
    chapterNumber: 2,
    moduleId: 1,
    moduleVersion: 1,
  })
  // The first reward chapter was completed for another habit.
  expect(selectIsCompletedChapterByType(state, { chapterType: 'reward' })).toBe(true)
  // No module has a chapter of this type.
  expect(selectIsCompletedChapterByType(state, { chapterType: 'habit_hook' })).toBe(false)
})

test('across habits: which course goes on, which has ended', () => {
  const habitsCourseInfo = { ...started(7, '2026-03-02'), ...started(8, '2026-03-01'), ...started(9, '2026-03-02') }
  // Habit 8 started first but has completed the only module. That leaves 7 to go on with, while 8
  // is the one returned for the instruction.
  const state = stateWith([aModule(1, three, {}, [8])], { habitsCourseInfo })
  expect(selectHabitForNavigateToCourse(state)?.id).toBe(7)
  expect(selectCourseForReadInstruction(state)).toBe(8)
  expect(selectHabitsWithActiveCourses(state, { userHabitId: 8 }).map(({ id }) => id)).toEqual([7])
  // On another device only the chapters tell that a course has been started.
  const elsewhere = stateWith([aModule(1, three, { 8: [1] })])
  expect(selectHabitForNavigateToCourse(elsewhere)?.id).toBe(8)
  expect(selectHabitsWithActiveCourses(elsewhere, of).map(({ id }) => id)).toEqual([8])
  // Opening that course here today makes it no younger than the other one.
  const bothElsewhere = [aModule(1, three, { 7: [2], 8: [1] })]
  // Both habits have one completed chapter, but only 8 has a stored start, and that is today.
  const opened = stateWith(bothElsewhere, { habitsCourseInfo: started(8, '2026-03-10') })
  expect(selectHabitForNavigateToCourse(opened)?.id).toBe(8)
})

describe('days', () => {
  const time = (id: number, is_completed: boolean, last?: string): DailyHabitTime => ({
    id,
    time: null,
    is_completed,
    last_event_datetime: last,
  })
  // The day counts as completed only if every slot is.
  const entry = (...times: DailyHabitTime[]) => ({ 7: { is_completed: times.every(t => t.is_completed), times } })

  test('the last planned day lies before today, whatever later days were looked at', () => {
    // The 11th lies after today and the 9th has no entry for habit 7, so the 7th is the last
    // planned day. Its slot is open, which makes it a missed one.
    const dailyHabits = { '2026-03-11': entry(time(1, true)), '2026-03-07': entry(time(1, false)), '2026-03-09': {} }
    const state = stateWith([], { dailyHabits })
    expect(selectPrevExecutionDay(state, of)).toBe('2026-03-07')
    expect(selectIsMissPrevCompletion(state, of)).toBe(true)
    expect(selectPrevExecutionDay(state, { userHabitId: 'ADD' })).toBeNull()
  })

  test('a routine counts by its jobs', () => {
    const jobs = [1, 2, 3].map(n => ({ user_habit_job_id: n, is_completed: n === 1 }))
    // The first slot counts as its three jobs, one of them done, and the second slot as one unit
    // that is done. That makes 2 of 4. The next progress counts one more unit: 3 / 4 = 0.75.
    const state = stateWith([], { dailyHabits: { '2026-03-10': entry({ ...time(1, false), jobs }, time(2, true)) } })
    expect(selectHabitCountComplete(state, of)).toEqual({ countTotal: 4, countComplete: 2 })
    expect(selectDailyHabitNextProgress(state, of)).toBe(0.75)
    expect(selectDailyHabitNextProgress(state, { userHabitId: 8 })).toBe(0)
  })

  test('the slot that was done last; none when the latest step took a check back', () => {
    const done = [time(1, true, '2026-03-10 07:00:00'), time(2, true, '2026-03-10 08:00:00')]
    const lastOf = (times: DailyHabitTime[]) =>
      selectLastCompletedDate(stateWith([], { dailyHabits: { '2026-03-10': entry(...times) } }), of)?.id
    expect(lastOf(done)).toBe(2)
    // The latest event, at 08:30, belongs to a slot that is no longer completed, so the earlier
    // completions don't count.
    expect(lastOf([...done, time(3, false, '2026-03-10 08:30:00')])).toBeUndefined()
  })
})
