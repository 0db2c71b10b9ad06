/*
 * Runs the journal screen inside a real navigator and a real store, with only the server's
 * answers, the motion setting and the error banner replaced. Each test first calls open, which
 * registers the answers and waits for the heading. Later calls of answerRequests change what the
 * server says from then on. Coming back from writing is played by navigating to an empty second
 * screen and then to the journal again with a result in the params, so that the screen loses and
 * regains focus.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { aCatalogueHabit, aPresetHabit } from '../../../../../testing/habits'
import { aDiaryEntry, anAnswer } from '../../../../../testing/journal'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { fetchNextPageReflections, fetchReflections } from '@/features/journal/state/loading'
import type { ReflectionRecord } from '@/features/journal/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ReflectionListScreenComponent } from './ReflectionListScreenComponent'

// Jest hoists these mocks above the imports, so the screen already gets them when it is loaded.
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))
// The rest of the module stays real; only the error banner becomes a spy that a test can wait for.
jest.mock('@/ui/dialogs/banner', () => ({
  ...jest.requireActual('@/ui/dialogs/banner'),
  showNotificationError: jest.fn(),
}))

// With this flag off, React does not warn about updates outside act. Here many come from requests
// and navigation in their own time.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

const Stack = createStackNavigator()
/**
 * The catalogue habit behind user habit 7 in the store below, which gives the journal its Drink
 * water tab.
 */
const water = aCatalogueHabit(17, 'habit', { name: 'Drink water' })

/** Opens the journal with these entries on the server. */
async function open(entries: Record<string, ReflectionRecord[]>, params = {}) {
  // The answer depends on the type asked for, and a type that a test leaves out gets an empty
  // list. Page 0 is the last one, as the pages count down, so nothing more is loaded.
  const answers: Parameters<typeof answerRequests>[0] = {
    'GET journal/reflections': ({ query }) => ({ data: entries[query.type ?? 'all'] ?? [], page: 0 }),
  }
  const requests = answerRequests(answers)
  const store = createTestStore({ habits: { habits: { 1: [water] }, userHabits: { 7: aPresetHabit(7, 17) } } })
  // The ref connects navigationService to this container, so the tests can navigate the way the
  // app does.
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen
              name="REFLECTION_LIST"
              component={ReflectionListScreenComponent as never}
              initialParams={params}
            />
            <Stack.Screen name="REFLECTION_SELECT">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaInsetsContext>,
  )
  await screen.findByRole('heading', { name: 'Journal' })
  // The answers are returned so that a test can spread them and replace a single one.
  return { requests, answers, store }
}
const tab = () => screen.getByRole('tab', { selected: true }).textContent
const tabs = () => screen.getAllByRole('tab').map(({ textContent }) => textContent)

const cake = aDiaryEntry(12, '2026-06-11', { reflection_name: 'Plum cake' })

// The Passed tab is added only after a separate request has found entries of deleted habits, hence
// the wait for the tabs.
it('opens the tab of what was just written, and that of deleted habits when there is something in it', async () => {
  const { requests } = await open({ all: [cake], deleted_habit: [aDiaryEntry(3, '2026-05-01', { user_habit_id: 3 })] })
  await waitFor(() => expect(tabs()).toEqual(['All', 'Instant Journal', 'Daily reflection', 'Drink water', 'Passed']))
  expect(tab()).toBe('All')
  // Only requests after this count belong to the return; those of the first opening are cut off
  // below.
  const asked = requests.length

  await act(async () => navigationService.navigate(ROUTES.REFLECTION_SELECT, { finishedRoutes: [] }))
  const result = { type: 'routine', route: 'REFLECTION_SETTINGS_HABIT', finished: true }
  await act(async () => navigationService.navigate(ROUTES.REFLECTION_LIST, { result, userHabitId: 7 }))
  await waitFor(() => expect(tab()).toBe('Drink water'))
  // Tab 7 is not next to All, so its list was not loaded before. Query values are strings, hence
  // '7'.
  expect(requests.slice(asked).map(({ query }) => query.user_habit_id)).toContain('7')

  // Entries of a deleted habit can be edited too.
  fireEvent.click(screen.getByRole('tab', { name: 'Passed' }))
  await act(async () => navigationService.navigate(ROUTES.REFLECTION_SELECT, { finishedRoutes: [] }))
  await act(async () =>
    navigationService.navigate(ROUTES.REFLECTION_LIST, { result: { ...result, type: 'habit' }, userHabitId: 3 }),
  )
  // User habit 3 has no tab of its own, so the selection must stay where it was and not fall back
  // to All.
  await waitFor(() => expect(tab()).toBe('Passed'))
})

// Both entries have id 12 and differ only in their category, so removing by id alone would take
// the answer away too.
it('keeps an entry that could not be deleted, and tells a diary entry from an answer with the same number', async () => {
  const { answers } = await open({ all: [cake, anAnswer(12, '2026-06-11')] })
  answerRequests({ ...answers, 'DELETE diaries/delete-from-user': () => false })
  const remove = async () => {
    // The name of the button begins with the title and goes on with other text, so only its start
    // is matched.
    fireEvent.click(await screen.findByRole('button', { name: /^Plum cake/ }))
    fireEvent.click(await screen.findByRole('button', { name: 'Menu' }))
    fireEvent.click(await screen.findByRole('button', { name: 'Delete' }))
  }
  // The entry is deleted once its sheet has slid away.
  const patience = { timeout: 12_000 }
  await remove()
  await waitFor(() => expect(showNotificationError).toHaveBeenCalled(), patience)
  expect(screen.getByText('Plum cake')).toBeTruthy()

  answerRequests({ ...answers, 'DELETE diaries/delete-from-user': () => true })
  // The sheet of the failed attempt must be gone first, or the next search could find its Delete
  // button.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull())
  await remove()
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Plum cake/ })).toBeNull(), patience)
  // The text of the answer, which must outlive the diary entry with the same number.
  expect(screen.getByText('A reason to smile')).toBeTruthy()
})

// Neither result brings a new entry: the first is not finished and the second is an edit. Both
// must therefore refresh the list without dropping its older pages.
it.each([
  ['thinks better of writing', { route: 'REFLECTION_SELECT', finished: false }],
  ['has changed an entry', { route: 'REFLECTION_SETTINGS_DAY', type: 'daily', finished: true, isEdit: true }],
])('keeps the loaded entries when somebody %s', async (_, result) => {
  const { answers, store } = await open({})
  // These make up page 1, the newest. The older page 0 holds the cake and is asked for by its
  // number.
  const newest = [21, 22, 23, 24, 25].map(id => aDiaryEntry(id, '2026-06-12'))
  const requests = answerRequests({
    ...answers,
    'GET journal/reflections': ({ query }) =>
      query.page === '0' ? { data: [cake], page: 0 } : { data: newest, page: 1 },
  })
  // Fills the store with both pages, so that there is an older page to lose.
  await store.dispatch(fetchReflections())
  await store.dispatch(fetchNextPageReflections())
  const asked = requests.length
  await act(async () => navigationService.navigate(ROUTES.REFLECTION_SELECT, { finishedRoutes: [] }))
  await act(async () => navigationService.navigate(ROUTES.REFLECTION_LIST, { result }))
  await waitFor(() => expect(requests.length).toBeGreaterThan(asked))
  // One turn of the timers lets the answers reach the store. Without it the check could pass
  // before the refresh has changed anything.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  // Starting over from the newest page would leave only '1'.
  expect(Object.keys(store.getState().journal.reflections.all.list!)).toEqual(['0', '1'])
})

it('says when the entries could not be loaded, and loads them again', async () => {
  const { answers } = await open({ all: [cake] })
  expect(await screen.findByText('Plum cake')).toBeTruthy()
  // With no answers registered, requests fail from here on.
  answerRequests({})
  // At the start only All and its neighbour are loaded, so this tab still has no list and its
  // first request fails.
  fireEvent.click(screen.getByRole('tab', { name: 'Drink water' }))
  await screen.findByRole('button', { name: 'Try again' })
  answerRequests(answers)
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }))
  // The retry loads an empty list, so the text for an empty journal replaces the button.
  expect(await screen.findByText("You don't have any reflections yet")).toBeTruthy()
})
