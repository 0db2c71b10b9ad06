/*
 * Tests both wizard screens from the outside: they press buttons by their labels, type, and then
 * look at the requests, the store and the calls to the navigation. The store and the reducers are
 * real, while requests are answered by functions that each test supplies. `open` draws a screen,
 * `press`, `write` and `see` wait for what they need, and a test that opens a screen twice must
 * pass the first store on, because the unfinished words are kept there.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { aPresetHabit } from '../../../../../testing/habits'
import { aDiaryEntry } from '../../../../../testing/journal'
import { answerRequests, createTestStore, Refusal, type TestRequest } from '../../../../../testing/store'
import { trackEvent } from '@/core/analytics/track-event'
import { addDays, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ReflectionRouteParams } from '@/core/navigation/route-params'
import { updateUserData } from '@/features/account/state/user-slice'
import { setDailyHabits } from '@/features/courses/state/slice'
import { MOODS_BY_VALUE } from '@/features/journal/state/moods'
import { setReflections } from '@/features/journal/state/slice'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ReflectionSettingsDayScreen } from './ReflectionSettingsDayScreen'
import { ReflectionSettingsHabitScreen } from './ReflectionSettingsHabitScreen'

jest.mock('@/core/analytics/track-event', () => ({ trackEvent: jest.fn() }))
// With reduced motion the steps can follow each other without long waits.
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))
// Only the error banner is replaced, so that its calls can be counted. The rest of the module
// stays real.
jest.mock('@/ui/dialogs/banner', () => ({
  ...jest.requireActual('@/ui/dialogs/banner'),
  showNotificationError: jest.fn(),
}))
/**
 * Leaving the wizard ends in this call, so the tests take it as the sign that the wizard has
 * closed.
 */
const modifyStack = jest.spyOn(navigationService, 'modifyStack').mockImplementation(() => {})
jest.spyOn(navigationService, 'waitUntilOnTop').mockImplementation(async () => true)

// The tests don't wait for the animations between steps.
beforeEach(() => {
  // Tells React that updates may happen outside `act`, which would otherwise fill the output with
  // warnings.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  // Clears the recorded calls but keeps the implementations, so the navigation stays replaced in
  // every test.
  jest.clearAllMocks()
})

/**
 * Makes the question recognisable by its mood: mood 4 gives the text "Question 4" and the id 14.
 */
const question = (mood: number) => ({
  diary_id: 10 + mood,
  mood,
  text: `Question ${mood}`,
  hint: '…',
  tag: `tag ${mood}`,
})
/**
 * A missed day gets question 6 whatever the mood is. Seeing "Question 6" therefore proves that the
 * request carried the missed day, and any other number that it didn't.
 */
const questions = {
  'GET diaries': ({ query }: TestRequest) => question(query.missed_habit === 'true' ? 6 : Number(query.mood)),
  'GET journal/reflections/count': () => 1,
}

type Store = ReturnType<typeof createTestStore>
const SCREENS = {
  REFLECTION_SETTINGS_DAY: ReflectionSettingsDayScreen,
  REFLECTION_SETTINGS_HABIT: ReflectionSettingsHabitScreen,
}

/**
 * Returns `openAgain` to give the mounted screen new params, as a reminder would, and `close` to
 * unmount it. The route's key stays the same, so `openAgain` doesn't start a new wizard.
 */
function open(name: keyof typeof SCREENS, params: ReflectionRouteParams, store: Store = createTestStore()) {
  const Screen = SCREENS[name]
  const draw = (given: ReflectionRouteParams) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <Screen {...({ route: { key: '1', name, params: given } } as any)} />
      </Provider>
    </SafeAreaInsetsContext>
  )
  const { unmount, rerender } = render(draw(params))
  return { store, close: unmount, openAgain: (given: ReflectionRouteParams) => rerender(draw(given)) }
}

/**
 * Waits until the control exists and presses the last match, since a label can occur more than
 * once. A string must match the whole label, a pattern only a part of it.
 */
const press = async (name: string | RegExp, role = 'button') => {
  await waitFor(() => expect(screen.getAllByRole(role, { name }).length).toBeGreaterThan(0))
  fireEvent.click(screen.getAllByRole(role, { name }).at(-1)!)
}
const see = (text: string | RegExp) => waitFor(() => screen.getAllByText(text))
/**
 * Waits until the field can be edited, because a change event would reach a read-only field too.
 * The text replaces the old one, so an empty string clears the field.
 */
const write = async (text: string) => {
  const field = await waitFor(() => {
    const all = screen.getAllByRole<HTMLTextAreaElement>('textbox')
    expect(all[0].readOnly).toBe(false)
    return all[0]
  })
  fireEvent.change(field, { target: { value: text } })
}
const day = { subtitle: 'Daily Reflection' }

it('keeps an entry that could not be saved, and saves it once with the next press', async () => {
  // Looked up anew with each request, so the test can change the server's answer halfway: first a
  // refusal, later a promise that stays open until `save` is called.
  let answer: () => unknown = () => false
  const requests = answerRequests({ ...questions, 'POST diaries/add-to-user': () => answer() })
  open('REFLECTION_SETTINGS_DAY', { data: day, finishedRoutes: ['REFLECTION_LIST'] })
  await press('Pretty good', 'radio')
  await press('Next')
  await press('Work', 'checkbox')
  await press('Next')
  await press('Add detail')
  await write('Plum cake')
  await press('Done')
  await see('Question 4')
  await press('Ignore')
  await press('Skip')
  await press('Save my story')
  await waitFor(() => expect(showNotificationError).toHaveBeenCalledTimes(1))
  // After the failed attempt the wizard must still be open, with the words in it.
  expect(modifyStack).not.toHaveBeenCalled()

  let save = () => {}
  // While this promise is open the first press is still being saved, and the second one falls into
  // that time.
  answer = () => new Promise(resolve => (save = () => resolve(true)))
  await press('Save my story')
  await press('Save my story')
  save()
  await waitFor(() => expect(modifyStack).toHaveBeenCalledTimes(1))
  const sent = requests.filter(({ path }) => path === 'diaries/add-to-user').map(({ body }) => body)
  // Three presses, two requests: the one that failed and one of the two that followed.
  expect(sent).toHaveLength(2)
  // The id 14 belongs to the question for mood 4. The chosen "Work" has the id 0, which must not
  // get lost as an empty value.
  expect(sent[1]).toMatchObject({
    general_answer: 'Plum cake',
    diary_answer: '',
    diary_id: 14,
    life_spheres: [{ id: 0 }],
  })
  expect(modifyStack.mock.calls[0][1]).toEqual([
    { name: 'REFLECTION_LIST', params: { result: expect.objectContaining({ type: 'daily', finished: true }) } },
  ])
  // Events must not contain what the person has written.
  expect(JSON.stringify(jest.mocked(trackEvent).mock.calls)).not.toContain('Plum')
})

it('offers words that were left behind, also those that were still being typed', async () => {
  answerRequests(questions)
  const { store, close } = open('REFLECTION_SETTINGS_DAY', { data: day })
  await press('Pretty good', 'radio')
  await press('Next')
  await press('Next')
  await press('Add detail')
  await write('Half a sentence')
  // Closes without "Done", so the words can only have been kept while they were typed.
  close()

  const again = open('REFLECTION_SETTINGS_DAY', { data: day }, store)
  await see('Go on writing?')
  await press('Go on')
  await waitFor(() => expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('Half a sentence'))
  // Leaving on purpose, with a "Yes" in the dialog, gives the words up. The third opening checks
  // that they aren't offered again.
  await press('Close')
  await press('Yes')
  await waitFor(() => expect(modifyStack).toHaveBeenCalled())
  again.close()
  open('REFLECTION_SETTINGS_DAY', { data: day }, store)
  // Nothing can be awaited when something should not appear, so the dialog gets 100 ms in which it
  // could.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(screen.queryByText('Go on writing?')).toBeNull()
})

it('takes another day from a reminder only until the entry is begun', async () => {
  answerRequests(questions)
  const [yesterday, before] = [addDays(today(), -1), addDays(today(), -2)]
  const { openAgain, store } = open('REFLECTION_SETTINGS_DAY', { data: { ...day, date: before } })
  // Nothing has been chosen yet, so yesterday replaces the day before it.
  openAgain({ data: { ...day, date: yesterday } })
  await press('Pretty good', 'radio')
  // The mood has been chosen by now, so today must be ignored, here and once more after typing.
  openAgain({ data: { ...day, date: today() } })
  for (const name of ['Next', 'Next', 'Add detail']) await press(name)
  await write('Half a sentence')
  openAgain({ data: { ...day, date: today() } })
  const getKept = () => store.getState().journalDrafts.wizards.day?.draft
  await waitFor(() => expect(getKept()).toMatchObject({ date: yesterday, answers: ['Half a sentence'] }))
})

it('leaves no words behind for the next person when the session ends', async () => {
  answerRequests(questions)
  const { store, close } = open('REFLECTION_SETTINGS_DAY', { data: day }, createTestStore({ user: { id: 1 } }))
  await press('Pretty good', 'radio')
  for (const name of ['Next', 'Next', 'Add detail']) await press(name)
  await write('Half a sentence')
  // Another user id ends the session while the wizard is still mounted. Closing it afterwards must
  // not write the words back into the store.
  store.dispatch(updateUserData({ id: 2 }))
  close()
  expect(store.getState().journalDrafts.wizards).toEqual({})
})

it('forgets words that were taken back', async () => {
  answerRequests(questions)
  const { store, close } = open('REFLECTION_SETTINGS_DAY', { data: day })
  await press('Pretty good', 'radio')
  for (const name of ['Next', 'Next', 'Add detail']) await press(name)
  // The kinds of entries that have unfinished words, such as "day".
  const getKept = () => Object.keys(store.getState().journalDrafts.wizards)
  await write('Half a sentence')
  await waitFor(() => expect(getKept()).toEqual(['day']))
  // An empty field must remove the kept draft and not leave an empty one, and closing must not
  // bring it back.
  await write('')
  close()
  expect(getKept()).toEqual([])
})

it.each([
  ['waits for a second question that is still on its way', [], 'Question 4'],
  ['forgets the press of those who go back meanwhile', ['Back'], /^What made you feel/],
])('%s', async (_, pressed, shown) => {
  // Holds the second question back until the test calls `arrive`, after "Ignore" has already been
  // pressed.
  let arrive = () => {}
  answerRequests({ 'GET diaries': () => new Promise(resolve => (arrive = () => resolve(question(4)))) })
  open('REFLECTION_SETTINGS_DAY', { data: day })
  await press('Pretty good', 'radio')
  for (const name of ['Next', 'Next', 'Ignore', ...pressed]) await press(name)
  arrive()
  // Leaves time for a wrong step to show itself before the screen is checked.
  await new Promise(resolve => setTimeout(resolve, 100))
  await see(shown)
})

it('goes on without the second question when that could not be loaded', async () => {
  answerRequests({})
  open('REFLECTION_SETTINGS_DAY', { data: day })
  await press('Pretty good', 'radio')
  // There is one "Ignore" fewer than with a second question: "Skip" already belongs to the step
  // after it.
  for (const name of ['Next', 'Next', 'Ignore', 'Skip']) await press(name)
  await see('Save my story')
})

it('leaves an entry about a missed day what it is, also when its habit has been deleted', async () => {
  answerRequests(questions)
  // No habit 7 is in the store, so only the entry itself can say that the day was missed. If that
  // were lost, mood 2 would bring "Question 2".
  const data = { id: 12, user_habit_id: 7, missed_habit: true, mood: MOODS_BY_VALUE[2], date: addDays(today(), -1) }
  open('REFLECTION_SETTINGS_HABIT', { data, isEdit: true })
  await press('Next')
  await press('Ignore')
  await see('Question 6')
})

// "Yes" confirms that the habit was skipped, so nothing is checked off and question 6 follows.
// "No" means that it was done, which sends one check and leads to the usual question for the mood.
it.each([
  ['Yes', 'How do you feel after skipping your habit?', 'Question 6', 0],
  ['No', 'How did your habit make you feel?', 'Question 2', 1],
])('asks about a day without a check: %s', async (answer, mood, second, checks) => {
  const yesterday = addDays(today(), -1)
  const requests = answerRequests({ ...questions, 'POST courses/habit-completed': () => true })
  const store = createTestStore({ habits: { userHabits: { 7: aPresetHabit(7, 17) } } })
  const times = [{ id: 70, is_completed: false, last_event_datetime: null }]
  // Yesterday has one time that isn't completed, which is what makes the screen ask.
  store.dispatch(setDailyHabits({ [yesterday]: { 7: { is_completed: false, times } } } as never))
  open('REFLECTION_SETTINGS_HABIT', { data: { user_habit_id: 7, date: yesterday } }, store)
  await see('Ooops!')
  await press(new RegExp(`^${answer}`))
  await see(mood)
  await press('Somewhat bad', 'radio')
  await press('Next')
  await press('Ignore')
  await see(second)
  expect(requests.filter(({ path }) => path === 'courses/habit-completed')).toHaveLength(checks)
})

it('does not take an unfinished entry about today for one about the missed day', async () => {
  answerRequests(questions)
  const yesterday = addDays(today(), -1)
  const store = createTestStore({ habits: { userHabits: { 7: aPresetHabit(7, 17) } } })
  const times = [{ id: 70, is_completed: false, last_event_datetime: null }]
  store.dispatch(setDailyHabits({ [yesterday]: { 7: { is_completed: false, times } } } as never))
  // Opened without a date, so the words that are left behind belong to today.
  const { close } = open('REFLECTION_SETTINGS_HABIT', { data: { user_habit_id: 7 } }, store)
  await press('Somewhat bad', 'radio')
  for (const name of ['Next', 'Add detail']) await press(name)
  await write('Half a sentence')
  close()
  open('REFLECTION_SETTINGS_HABIT', { data: { user_habit_id: 7, date: yesterday } }, store)
  // Going on brings back the draft with its own day. The yesterday from the params must neither
  // replace it nor raise the question about the missed day, hence "Question 2" and not 6.
  await press('Go on')
  await press('Done')
  await see('Question 2')
  expect(screen.queryByText('Ooops!')).toBeNull()
})

// `entries` is what the server has now. A deleted entry refuses the PUT, and the words are then
// sent as a new one. An entry that now says "Apple" is left as it is, and "Plum" becomes a second
// entry. An unchanged one is simply edited.
it.each([
  ['deleted', [], ['PUT 12 Plum', 'POST undefined Plum']],
  ['changed', [aDiaryEntry(12, today(), { general_answer: 'Apple' })], ['POST undefined Plum']],
  ['left alone', [aDiaryEntry(12, today(), { reflection_name: 'Cake', general_answer: 'Plum' })], ['PUT 12 Plum']],
])('keeps all words of an entry that another device has %s', async (_, entries, expected) => {
  const requests = answerRequests({
    ...questions,
    'GET journal/reflections': () => ({ data: entries, page: 0 }),
    'POST diaries/add-to-user': () => true,
    'PUT diaries/edit': () => entries.length > 0 || new Refusal(404),
  })
  const store = createTestStore()
  store.dispatch(setReflections({ reflections: [aDiaryEntry(12, today())], page: 0, type: 'daily' }))
  const data = { id: 12, title: 'Cake', mood: MOODS_BY_VALUE[4], answers: ['Plum', ''], date: today(), ...day }
  open('REFLECTION_SETTINGS_DAY', { data, isEdit: true }, store)
  // Both questions are passed with "Ignore", so the old answer "Plum" has to survive untouched.
  for (const name of ['Next', 'Next', 'Ignore', 'Ignore', 'Skip', 'Save my story']) await press(name)
  await waitFor(() => expect(modifyStack).toHaveBeenCalled())
  const sent = requests.filter(({ method }) => method !== 'GET')
  // Compares the writing requests in their order. The "undefined" in the expected texts stands for
  // a body without an id, that is, a new entry.
  expect(sent.map(({ method, body }) => `${method} ${body.id} ${body.general_answer}`)).toEqual(expected)
})
