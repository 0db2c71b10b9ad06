/*
 * Tests editing and deleting a user habit against a fake server, from the dispatched thunk to the
 * store, the error message and the announcements. Each test gets a fresh store from setUp, which
 * also connects the back end to it and answers edit requests. A later call of answerRequests
 * changes the answers, which is how the tests bring about failures. The announcements of all tests
 * are collected in one shared list that is emptied before each test.
 */
import { aHabit } from '../../../../testing/courses'
import { answerRequests, createTestStore, Refusal, type TestRequest } from '../../../../testing/store'
import { connectBackend } from '@/core/backend/connection'
import { habitChanged, habitDeleted } from './announcements'
import { deleteUserHabit } from './deletion'
import { selectHabitDraftForEdit } from './edit-draft'
import { updateFullUserHabit, updateUserHabit } from './editing'
import { updateTimes } from './editing-body'
import { createUserHabitDraftAC, updateUserHabitDraft } from './slice'

/**
 * Filled by the two reactions below, which are registered once for the whole run. It is emptied in
 * place, because they hold on to this very array.
 */
const heard: unknown[] = []
habitChanged.react(
  ({ parts }) =>
    () =>
      void heard.push(parts),
)
habitDeleted.react(
  ({ userHabitId }) =>
    () =>
      void heard.push(userHabitId),
)
beforeEach(() => void (heard.length = 0))

/** The server stores the habit and returns it, each time faster than before. */
const setUp = () => {
  // The hook text is set so that a test can send the same value again and expect no announcement.
  const store = createTestStore({ habits: { userHabits: { 7: aHabit(7, { habit_hook_text: 'lunch' }) } } })
  const showError = jest.fn()
  connectBackend({ getState: store.getState, dispatch: store.dispatch, showError, onSessionLost: () => {} })
  let held = store.getState().habits.userHabits[7]
  let delay = 12
  answerRequests({
    'PUT habits/users-habits/edit': async ({ body }: TestRequest) => {
      // The first request takes 8 ms, the second 4. If both were sent at once, the server would
      // store the second before the first and end with the older value, so the test of quick edits
      // passes only if they queue.
      await new Promise(resolve => setTimeout(resolve, (delay -= 4)))
      return (held = { ...held, ...body })
    },
  })
  return { ...store, showError, habit: () => store.getState().habits.userHabits[7], getHeld: () => held }
}

test('of two quick edits the later one stays, here and on the server', async () => {
  const { dispatch, habit, getHeld } = setUp()
  // Both edits are dispatched before either is answered.
  const edits = ['dinner', 'lunch'].map(reward_key => dispatch(updateUserHabit({ id: 7, reward_key })))
  expect(await Promise.all(edits)).toEqual([true, true])
  expect([habit().reward_key, getHeld().reward_key]).toEqual(['lunch', 'lunch'])
})

test('reminders hear of what they are planned by, and of nothing else', async () => {
  const { dispatch } = setUp()
  // The hook text equals the saved one, and the reward isn't among the fields that reminders
  // depend on, so no part counts as changed.
  await dispatch(updateUserHabit({ id: 7, habit_hook_text: 'lunch', reward_key: 'tea' }))
  expect(heard).toEqual([])
  await dispatch(updateUserHabit({ id: 7, times: [{ id: 70, time: '09:00', reminder: null, has_notify: false }] }))
  await dispatch(updateUserHabit({ id: 7, habit_hook_remind_before_seconds: 60 }))
  // Slots are listed under both times and hook, so the first of these edits announces two parts;
  // the lead time of the hook belongs to hook alone.
  expect(heard).toEqual([['times', 'hook'], ['hook']])
})

test('an edit that fails says so and leaves alone what another has changed meanwhile', async () => {
  const { dispatch, getState, habit, showError } = setUp()
  // The draft is taken before the reward is saved, so it doesn't know of the tea.
  dispatch(createUserHabitDraftAC(selectHabitDraftForEdit(getState(), { userHabitId: 7 })))
  dispatch(updateUserHabitDraft({ name: 'Hum' }))
  await dispatch(updateUserHabit({ id: 7, reward_key: 'tea' }))
  // From here on the edit request has no answer, so saving fails. The store is only written after
  // the server has replied, which is why the tea survives and the draft keeps its name.
  answerRequests({})
  expect(await dispatch(updateFullUserHabit())).toBe(false)
  expect(showError).toHaveBeenCalledWith('Your changes were not saved. Please try again.')
  expect(habit()).toMatchObject({ name: 'Drink Water', reward_key: 'tea' })
  expect(getState().habits.userHabitDraft).toMatchObject({ name: 'Hum' })
})

test('a patch changes the slot that it names, else the first', () => {
  const slots = [70, 71].map(id => ({ id, time: null, reminder: null, has_notify: false }))
  const times = (patch: Parameters<typeof updateTimes>[1], of = slots) => updateTimes(of, patch).map(({ time }) => time)
  expect(times({ id: 71, time: '09:00' })).toEqual([null, '09:00'])
  // No slot has the id 99, so the first one changes.
  expect(times({ id: 99, time: '09:00' })).toEqual(['09:00', null])
  expect(times({ time: '09:00' }, [])).toEqual(['09:00'])
})

test('only a deletion that succeeded marks the habit; a second one meanwhile is the same', async () => {
  const { dispatch, habit } = setUp()
  // setUp answers only edits, so this deletion is rejected, and neither the mark nor the
  // announcement may follow.
  await expect(dispatch(deleteUserHabit(7))).rejects.toMatchObject({ status: 404 })
  expect([habit().is_deleted, heard]).toEqual([undefined, []])
  const requests = answerRequests({ 'DELETE habits/users-habits/delete': ({ query }) => query.id === '7' })
  // The second call starts while the first is still under way. Both resolve, but one request is
  // sent and one announcement made.
  await Promise.all([dispatch(deleteUserHabit(7)), dispatch(deleteUserHabit(7))])
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1)
  expect([habit().is_deleted, heard]).toEqual([true, [7]])
})

test('a deletion whose answer was lost has succeeded', async () => {
  const { dispatch, habit } = setUp()
  const remove = jest.fn(() => new Refusal(404))
  // Only the first call loses its connection. Any later one is refused with 404, as for a habit
  // that is already gone.
  remove.mockImplementationOnce(() => {
    throw new Error('No connection')
  })
  answerRequests({ 'DELETE habits/users-habits/delete': remove })
  await dispatch(deleteUserHabit(7))
  expect(habit().is_deleted).toBe(true)
})

test('a habit that another device has deleted can be deleted here too', async () => {
  const { dispatch, habit } = setUp()
  answerRequests({ 'DELETE habits/users-habits/delete': () => new Refusal(404) })
  await dispatch(deleteUserHabit(7))
  expect(habit().is_deleted).toBe(true)
})
