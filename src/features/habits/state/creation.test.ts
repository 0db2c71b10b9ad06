/*
 * Drives the creation of a habit through a test store whose requests are answered by handlers
 * keyed by method and path. The tests that need a store call the set-up first, then install
 * answers and dispatch, and afterwards read the state, the recorded requests or the error mock.
 * The id counter and the announcement mock live outside the tests, so ids keep rising from one
 * test to the next. The last test needs no store and calls the builder of the request body
 * directly.
 */
import { aHabit } from '../../../../testing/courses'
import { aCatalogueHabit } from '../../../../testing/habits'
import { answerRequests, createTestStore, type TestRequest } from '../../../../testing/store'
import { connectBackend } from '@/core/backend/connection'
import { today } from '@/core/dates/date'
import { REMOTE_DEFAULT_PARAMS } from '@/core/remote-config/defaults'
import { habitCreated } from './announcements'
import { createFirstHabit, sendUserHabitAction } from './creation'
import { transformHabitForCreate } from './creation-body'
import type { UserHabit } from './records'
import { createUserHabitDraftAC, updateUserHabitDraft } from './slice'

const created = jest.fn()
habitCreated.react(
  ({ userHabit, isFirst }) =>
    () =>
      created(userHabit.id, isFirst),
)
// The reaction is registered once and stays for all tests, so only its recorded calls are reset.
beforeEach(() => created.mockClear())

/**
 * The state starts where creation has something to change: another active day, and null progress
 * for today. Routine 94 is the catalogue entry that the first-habit action turns into a draft.
 */
const setUp = () => {
  const store = createTestStore({
    calendar: { activeDay: '2026-03-06', progress: { [today()]: { date: today(), progress: null } } },
    habits: { routines: { 1: [aCatalogueHabit(94, 'routine')] } },
  })
  const showError = jest.fn()
  connectBackend({ getState: store.getState, dispatch: store.dispatch, showError, onSessionLost: () => {} })
  return { ...store, showError }
}

let nextId = 101
/**
 * The added habit echoes the request body, including `creation_datetime`, by which a lost answer
 * is matched later. Its course and version are both 1, the keys under which the modules are
 * answered.
 */
const answers = {
  'POST habits/users-habits/add': ({ body }: TestRequest) =>
    // The server replaces unknown courses by this one.
    aHabit(nextId++, { ...body, base_course_id: 1, base_course_version: 1 }),
  'GET courses/modules': () => ({
    1: { 1: [{ id: 11, chapters: [], module_completions: [], chapter_completions: [] }] },
  }),
  'GET courses/module': () => ({ id: 11, version: 1, module_number: 1, chapters: [] }),
  'PUT profile': () => true,
}
const paths = (requests: TestRequest[]) => requests.map(({ method, path }) => `${method} ${path}`)

test('two quick taps add one custom habit, and Today shows it as not done yet', async () => {
  const { dispatch, getState, showError } = setUp()
  const requests = answerRequests(answers)
  dispatch(createUserHabitDraftAC())
  dispatch(updateUserHabitDraft({ name: 'Sing', icon_id: 5 }))
  // The second call comes before the first has settled, so it gets the running promise, and both
  // resolve to true from a single POST.
  expect(await Promise.all([dispatch(sendUserHabitAction()), dispatch(sendUserHabitAction())])).toEqual([true, true])

  const { habits, stats, calendar, courses } = getState()
  const [habit] = Object.values(habits.userHabits)
  expect(Object.values(habits.userHabits)).toMatchObject([{ name: 'Sing', habit_id: null }])
  expect(habits).toMatchObject({ userHabitDraft: {}, idHabitForChoice: habit.id, withAnimation: true })
  expect(stats.milestones[habit.id]).toMatchObject({ days_streak: 0, milestone: 0 })
  expect(courses.habitsCourseInfo[habit.id]).toBeDefined()
  expect(calendar).toMatchObject({ activeDay: today(), progress: { [today()]: { progress: 0 } } })
  // The profile is updated only for a first habit, judged by the state before the habit was added.
  expect(paths(requests)).toContain('PUT profile')

  // The draft is an empty object now, which isn't a habit.
  expect(await dispatch(sendUserHabitAction())).toBe(false)
  expect(paths(requests).filter(path => path === 'POST habits/users-habits/add')).toHaveLength(1)
  expect(created.mock.calls).toEqual([[habit.id, true]])
  expect(showError).not.toHaveBeenCalled()
})

test('a habit that could not be added is reported, and its draft can be sent again', async () => {
  const { dispatch, getState, showError } = setUp()
  answerRequests({})
  expect(await dispatch(createFirstHabit())).toBe(false)
  expect(showError).toHaveBeenCalledWith('Your habit was not added. Please try again.')
  expect(getState().habits).toMatchObject({ userHabits: {}, userHabitDraft: { id: 94 } })
  // The draft is cleared only after a successful POST, so the same one is sent again here without
  // being refilled.
  answerRequests(answers)
  expect(await dispatch(sendUserHabitAction())).toBe(true)
  expect(Object.values(getState().habits.userHabits)).toMatchObject([{ habit_id: 94 }])
})

test('a habit is not added twice when only the answer was lost', async () => {
  const { dispatch, getState, showError } = setUp()
  const stored: UserHabit[] = []
  // The habit is stored before the error is thrown, so the list requested next contains it, and
  // the action finishes as if the POST had answered.
  answerRequests({
    ...answers,
    'POST habits/users-habits/add': request => {
      stored.push(answers['POST habits/users-habits/add'](request))
      throw new Error('No connection')
    },
    'GET habits/users-habits': () => stored,
  })
  dispatch(createUserHabitDraftAC({ name: 'Sing', icon_id: 5 }))
  expect(await dispatch(sendUserHabitAction())).toBe(true)
  expect(Object.values(getState().habits.userHabits)).toMatchObject([{ name: 'Sing' }])
  expect(showError).not.toHaveBeenCalled()
})

test('Today shows a new habit before its course is there, and also without it', async () => {
  const { dispatch, getState } = setUp()
  const addSinging = () => {
    dispatch(createUserHabitDraftAC({ name: 'Sing', icon_id: 5 }))
    return dispatch(sendUserHabitAction())
  }
  // The order matters. The failing modules go first, because a first habit may wait 20 seconds for
  // its course. By the second round the store has a habit, so the request that never settles is
  // given up after 2 seconds.
  for (const modules of [
    () => {
      throw new Error('No course')
    },
    // Only the first habit is worth a long wait.
    () => new Promise(() => {}),
  ]) {
    answerRequests({ ...answers, 'GET courses/modules': modules })
    expect(await addSinging()).toBe(true)
    expect(getState().habits.idHabitForChoice).toBe(nextId - 1)
  }
})

test('a new habit can be checked off although the first request for its day fails', async () => {
  const { dispatch, getState } = setUp()
  // The id is read when the request comes, after the POST has raised the counter, so it is that of
  // the new habit.
  const days = jest.fn(() => ({ [today()]: { [nextId - 1]: { is_completed: false, times: [] } } }))
  days.mockImplementationOnce(() => {
    throw new Error('No connection')
  })
  answerRequests({ ...answers, 'GET habits/daily-habits': days })
  dispatch(createUserHabitDraftAC({ name: 'Sing', icon_id: 5 }))
  await dispatch(sendUserHabitAction())
  // The day is loaded in the background, so the action can resolve before the habits of today have
  // arrived.
  await new Promise(resolve => setTimeout(resolve, 1100))
  expect(getState().courses.dailyHabits[today()]).toHaveProperty(String(nextId - 1))
})

test('the remote parameters choose the course', () => {
  const params = {
    ...REMOTE_DEFAULT_PARAMS,
    habitBaseCourseId: 1,
    habitBaseCourseVersion: 2,
    habitCourseVersion: { '-1': 0 },
    routineBaseCourseId: 3,
    routineBaseCourseVersion: 4,
    routineCourseId: { 94: 5 },
    routineBaseCountRequiredShortChapter: 6,
  }
  const course = (...args: Parameters<typeof transformHabitForCreate>) => {
    const body = transformHabitForCreate(...args)
    return [body.base_course_id, body.base_course_version, body.required_chapters_count]
  }
  const routine = aCatalogueHabit(94, 'routine')
  expect(course(aCatalogueHabit(10), params)).toEqual([1, 2, 0])
  // A draft without `habit_id` uses key -1. Its version 0 is kept, because only null or undefined
  // falls back to the base version 2.
  expect(course({ name: 'Sing' }, params)).toEqual([1, 0, 0])
  // Routine 94 has its own course 5 but no version of its own, so the base version 4 applies.
  expect(course(routine, params)).toEqual([5, 4, 6])
  expect(course(routine, params, 9)).toEqual([5, 9, 6])
  // A draft with an `id` comes from the catalogue, so its name and icon are left out of the body.
  expect(transformHabitForCreate(routine, params)).not.toHaveProperty('name')
})
