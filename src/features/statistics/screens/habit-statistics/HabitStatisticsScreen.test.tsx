/*
 * Tests the statistics screen of a habit in a real store and a real stack navigator, with answers
 * in place of the server. Each test calls open, which renders the screen and waits until its
 * numbers or the retry button appear; then it presses texts and checks the current route, the
 * store or the recorded requests. Capturing and sharing are mocked for the whole file.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { setAppState } from '@/core/app-status/actions'
import { addDays, today } from '@/core/dates/date'
import { navigationRef } from '@/core/navigation/navigation-service'
import type { HabitStatisticsParams } from '@/core/navigation/route-params'
import type { JourneyModule } from '@/features/courses/state/records'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { setUserHabits } from '@/features/habits/state/slice'
import { share } from '@/platform/sharing/share'
import { HabitStatisticsScreen } from './HabitStatisticsScreen'

/**
 * The 38 completions are also the sign that the screen has loaded: open waits for that text.
 */
const stats = {
  days_streak: 2,
  max_days_streak: 5,
  completions: 38,
  journals: 0,
  chapters_completions: 3,
  chapters_count: 12,
}

/**
 * One module whose first `done` chapters are completed. With ['Hook', 'Reward'] and 1, Hook is
 * done and Reward comes next; the module itself counts as completed only when all chapters are.
 */
const aCourse = (titles: string[], done: number) =>
  [
    {
      id: 1,
      module_number: 1,
      is_completed: done === titles.length,
      chapters: titles.map((journey_title, i) => ({
        id: i,
        chapter_number: i + 1,
        is_completed: i < done,
        journey_title,
      })),
    },
  ] as JourneyModule[]

// For slow machines.
const PATIENCE = { timeout: 10_000 }
// Has to exceed PATIENCE, since one test may wait several times for up to 10 seconds.
jest.setTimeout(30_000)

// Jest hoists these mocks above the imports, so the screen gets them although it is imported
// earlier. Capturing fails in all tests, which the sharing test relies on.
jest.mock('@/platform/capture/capture', () => ({ captureView: () => Promise.reject(new Error('No memory')) }))
jest.mock('@/platform/sharing/share', () => ({ share: jest.fn(async () => 'shared') }))

const Stack = createStackNavigator()
/**
 * Empty screens that only need to exist, because the navigator ignores a route name it doesn't
 * know.
 */
const OTHERS = ['JOURNEY', 'REFLECTION_SETTINGS_HABIT', 'BOTTOM_TAB_NAVIGATOR', 'TODAY', 'TRACK_HABIT_MODAL']

// The tests don't wait for the animations of the screen.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

type Given = {
  params?: HabitStatisticsParams
  course?: JourneyModule[]
  isDone?: boolean
  /**
   * When false, no answer is registered for the delete request.
   */
  canDelete?: boolean
  /** How often loading the numbers fails. */
  failures?: number
  /** Is pressed while the screen is still opening. */
  pressed?: string
}

async function open(given: Given = {}) {
  const { params, course = aCourse(['Hook', 'Reward'], 1), isDone = false, canDelete = true, pressed } = given
  // A variable, because the handler below counts it down.
  let { failures = 0 } = given
  const entry = { is_completed: isDone, times: [{ id: 70, is_completed: isDone }] }
  // The progress of 0.999 is chosen for its rounding: the first test expects 99%, not 100%.
  const store = createTestStore({
    habits: {
      userHabits: { 7: aHabit(7, { icon_id: 1 }) },
      customIcons: [{ id: 1, icon_active: '', icon_inactive: '' }],
    },
    courses: {
      dailyHabits: { [today()]: { 7: entry } },
      dailyProgress: { [today()]: { 7: { progress: 0.999 } } },
    } as never,
  })
  const requests = answerRequests({
    'GET stats/journey': () => {
      // With failures at 1 the first request throws and leaves 0, so the next one gets the
      // numbers.
      if (failures-- > 0) throw new Error('No answer')
      return stats
    },
    'GET courses/journey': () => course,
    'GET courses/calendar-progress': () => ({}),
    ...(canDelete && { 'DELETE habits/users-habits/delete': () => true }),
  })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen
            name="HABIT_STATISTICS"
            component={HabitStatisticsScreen}
            initialParams={{ userHabitId: 7, ...params }}
          />
          {OTHERS.map(name => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // Comes before the wait on purpose, to press a button while the numbers are still loading.
  if (pressed) fireEvent.click(screen.getByLabelText(pressed))
  // Looks at given.failures, as the local counter may already be down to 0 by now.
  await screen.findAllByText(given.failures ? 'Try again' : '38', {}, PATIENCE)
  return { ...store, requests }
}

/** Finds by text, because finding by role takes seconds on such a long screen. */
async function press(name: string | RegExp) {
  // A text may occur more than once on the screen; the first match is pressed.
  const [thing] = await screen.findAllByText(name, {}, PATIENCE)
  await act(async () => void fireEvent.click(thing))
}
const route = () => navigationRef.getCurrentRoute()

test('shows the numbers of the server and leads on from them', async () => {
  await open()
  // Also a check: getAllByText throws when there is no match.
  screen.getAllByText('99% on your way')
  await screen.findByText('Next Chapter: Reward', {}, PATIENCE)
  await press('Habit journals')
  expect(route()).toMatchObject({
    name: 'REFLECTION_SETTINGS_HABIT',
    params: { data: { user_habit_id: 7, subtitle: 'Drink Water' }, finishedRoutes: ['HABIT_STATISTICS'] },
  })
})

test('numbers that could not be loaded are dashes, and come at the next try', async () => {
  await open({ failures: 1 })
  screen.getAllByText('–')
  await press('Try again')
  await screen.findAllByText('38', {}, PATIENCE)
  expect(screen.queryByText('Try again')).toBeNull()
})

test('a return to the app loads what other devices have changed', async () => {
  const { dispatch, requests } = await open()
  await act(async () => void dispatch(setAppState('background')))
  // Empties the same array that the answers are recorded in, so that only requests made after the
  // return are compared.
  requests.length = 0
  dispatch(setAppState('active'))
  await waitFor(() => {
    const paths = requests.map(({ path }) => path)
    // Other requests and any order are allowed.
    expect(paths).toEqual(expect.arrayContaining(['stats/journey', 'courses/calendar-progress']))
  }, PATIENCE)
})

test('what is still open today is checked off today, also after a look at another day', async () => {
  const { dispatch, getState } = await open()
  // Makes yesterday the active day, so the last check proves that the press has set it back to
  // today.
  dispatch(setActiveDay(addDays(today(), -1)))
  await press('Total habit checks')
  await waitFor(() => expect(route()?.name).toBe('TRACK_HABIT_MODAL'))
  expect(getState().calendar.activeDay).toBe(today())
})

// The third column is the line expected below the course, or null when neither line may appear.
test.each([
  ['every chapter done', aCourse(['Hook'], 1), 'You’ve done the course!'],
  ['nothing loaded', [], null],
  ['a chapter without a title', aCourse([''], 0), null],
])('the way on with %s', async (_, course, line) => {
  await open({ course })
  if (line) await screen.findByText(line, {}, PATIENCE)
  else expect(screen.queryByText(/Next Chapter|done the course/)).toBeNull()
})

test('the coach points at the map once, and the map explains itself', async () => {
  const params = { from: 'CHAPTER', showTutorial: true, courseNumberModule: 2 } as const
  const { getState } = await open({ params })
  await screen.findByText('Look through your Journey', {}, PATIENCE)
  await press('Your Voyage Map')
  await waitFor(() =>
    expect(route()).toMatchObject({ name: 'JOURNEY', params: { showTutorial: true, courseNumberModule: 2 } }),
  )
  expect(getState().coach.finishOpenJourneyTutorial).toBe(true)
})

test('what the coach says of the map stays closed when another screen returns a result', async () => {
  const params = { from: 'CHAPTER', showTutorial: true, courseNumberModule: 2 } as const
  await open({ params })
  await screen.findByText('Look through your Journey', {}, PATIENCE)
  await press('Ok')
  await waitFor(() => expect(screen.queryByText('Look through your Journey')).toBeNull(), PATIENCE)
  act(() => navigationRef.navigate('JOURNEY', { userHabitId: 7 }))
  // With merge the result is added to the existing params, so showTutorial is still true when the
  // screen gets the focus back. That alone must not open the coach again.
  act(() => navigationRef.dispatch(StackActions.popTo('HABIT_STATISTICS', { result: {} }, { merge: true })))
  // A real pause, because waitFor would pass at once on a text that is not there yet.
  await new Promise(resolve => setTimeout(resolve, 1000))
  expect(screen.queryByText('Look through your Journey')).toBeNull()
})

test('the result is shared without its picture, if that cannot be drawn', async () => {
  await open({ pressed: 'Share' })
  await waitFor(() => expect(share).toHaveBeenCalledWith({ text: expect.stringContaining('Join me!') }), PATIENCE)
})

// Covers an agreed deletion, an agreed one after the person has moved on, who must then stay where
// they are, and a refused one, which leaves both the screen and the habit in place.
test.each([
  [true, null, 'BOTTOM_TAB_NAVIGATOR'],
  [true, 'JOURNEY', 'JOURNEY'],
  [false, null, 'HABIT_STATISTICS'],
])('deleting: the server agrees %s, the person has gone to %s', async (canDelete, next, name) => {
  const { getState, requests } = await open({ canDelete, pressed: 'Edit' })
  await press('Delete')
  fireEvent.click(await screen.findByText('Delete Habit'))
  // Leaves right after confirming, before the test has seen the request.
  if (next) navigationRef.navigate(next, { userHabitId: 8 })
  await waitFor(() => expect(requests.some(({ method }) => method === 'DELETE')).toBe(true))
  await waitFor(() => expect(route()?.name).toBe(name))
  // The flag may be undefined on a habit that isn't deleted, hence the conversion.
  expect(Boolean(getState().habits.userHabits[7].is_deleted)).toBe(canDelete)
})

test('closes when it turns out that another device has deleted the habit', async () => {
  const { dispatch } = await open()
  // The navigator starts with the statistics as its only route. This puts TODAY below it, so that
  // there is a screen to return to.
  navigationRef.reset({
    index: 1,
    routes: [{ name: 'TODAY' }, { name: 'HABIT_STATISTICS', params: { userHabitId: 7 } }],
  })
  dispatch(setUserHabits([aHabit(7, { is_deleted: true })]))
  await waitFor(() => expect(route()?.name).toBe('TODAY'))
})
