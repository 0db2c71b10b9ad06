/*
 * Tests the way from the list of habits to the page of one habit, with a test store, a stack
 * navigator and requests answered by the tests. `open` fills a fresh store, renders both screens
 * among blank ones and moves to the list; after that `press` taps buttons and `openRoutes` tells
 * which screens are left. `navigationRef` is shared by all tests, so a test can navigate only
 * after `open` has mounted a navigator on it. Requests that must stay pending are promises whose
 * settling function the test keeps.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../../../testing/habits'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import type { CatalogueHabit, HabitType } from '../../state/records'
import { setHabitsRoutinesCategories } from '../../state/slice'
import { HabitInfoScreenComponent } from '../habit-info/HabitInfoScreenComponent'
import { HabitSelectScreenComponent } from './HabitSelectScreenComponent'

// In tests animations finish at once, so a looped one would block forever.
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))

const Stack = createStackNavigator()

// The tests don't wait for the animations of cards and lists.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

const categories = [1, 2, 3].map(id => ({
  id,
  title: `category ${id}`,
  order: id,
  icon_active: '',
  tracking_image: '',
}))
/**
 * The count of 1240 appears as "1.2k on track", which one test waits for.
 */
const drink = aCatalogueHabit(17, 'habit', { on_track: 1240 })
const walk = aCatalogueHabit(26, 'habit', { category_id: 2, on_track: 103, description_long: 'Out of the door.' })
/**
 * The jobs are listed out of order, so the expected order of 1 to 5 appears only if the page sorts
 * them.
 */
const morning = aCatalogueHabit(28, 'routine', {
  category_id: 3,
  duration: '15 min',
  jobs: [5, 3, 1, 2, 4].map(pos => ({ id: pos, pos, title: `job ${pos}` })) as CatalogueHabit['jobs'],
})

async function open(typeHabit: HabitType, missing = {}) {
  // The top id 99 has no record in `habits`. `missing` is spread last and replaces whole keys, so
  // `habits: {}` there removes both habits.
  const store = createTestStore({
    habits: {
      categories,
      habits: { 1: [drink], 2: [walk] },
      routines: { 3: [morning] },
      topHabits: [26, 99],
      topRoutines: [28],
      userHabits: { 7: aPresetHabit(7, 17) },
      ...missing,
    },
  })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="HABIT_SELECT_TYPE">{() => null}</Stack.Screen>
          <Stack.Screen name="HABIT_SELECT" component={HabitSelectScreenComponent as never} />
          <Stack.Screen name="HABIT_INFO" component={HabitInfoScreenComponent as never} />
          <Stack.Screen name="BOTTOM_TAB_NAVIGATOR">{() => null}</Stack.Screen>
          <Stack.Screen name="GOAL_COMPLETED">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // The navigator starts with its first screen, so the list lands above HABIT_SELECT_TYPE. This
  // must follow the render, which attaches `navigationRef`.
  await act(async () => navigationService.navigate(ROUTES.HABIT_SELECT, { typeHabit }))
  await screen.findByRole('heading')
  return store
}

/**
 * Screens further down can stay in the document, so a name may match several buttons. The last one
 * belongs to the screen on top.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!))
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

test('each kind has its own tabs, and a routine names its first jobs and counts the others', async () => {
  await open('routine')
  // Categories 1 and 2 hold no routines here, so they get no tab.
  expect(screen.getAllByRole('tab').map(tab => tab.textContent)).toEqual(['Top 10', 'Category 3'])
  // The routine is both a top routine and in category 3, so its name can occur twice. The search
  // is then limited to one card, where five jobs with "+2" mean that three are named.
  const card = within(screen.getAllByText('routine 28')[0].closest<HTMLElement>('[role=presentation]')!)
  card.getByText('15 min')
  card.getByText('+2')
  expect(card.queryByText(/on track/)).toBeNull()

  await press('View routine 28')
  await screen.findByText('Your jobs:')
  expect(screen.getAllByText(/^job /).map(job => job.textContent)).toEqual([
    'job 1',
    'job 2',
    'job 3',
    'job 4',
    'job 5',
  ])
})

test('a habit that could not be added keeps its page open until it has been added', async () => {
  const store = await open('habit')
  // In the neighbouring list, which is rendered a moment later.
  await screen.findByText('1.2k on track')
  await press('View habit 26')
  await screen.findByText('Out of the door.')

  // Does nothing until the request starts. Then it is replaced by a function that rejects that
  // request, so the test decides how long it stays pending.
  let refuse = () => {}
  answerRequests({
    'POST habits/users-habits/add': () => new Promise((_, reject) => (refuse = () => reject(new Error()))),
  })
  await press('Start')
  // Closing is disabled until the request has finished.
  await press('Close')
  // The request is still pending, so the tap on "Close" must have had no effect.
  expect(openRoutes().at(-1)).toBe('HABIT_INFO')
  await act(async () => refuse())
  // `getByText` throws while the button is missing, which makes `waitFor` try again until the
  // failed request has brought "Start" back.
  await waitFor(() => expect(screen.getByText('Start')).toBeTruthy())
  expect(openRoutes().at(-1)).toBe('HABIT_INFO')

  let accept = () => {}
  answerRequests({
    'POST habits/users-habits/add': ({ body }) =>
      new Promise(resolve => (accept = () => resolve(aHabit(101, { ...body, is_custom: false })))),
  })
  await press('Start')
  // A tapped reminder covers the page. Coming back, nobody can add the habit a second time.
  await act(async () => navigationService.openAbove(ROUTES.GOAL_COMPLETED, {}))
  // The answer arrives while another screen is on top. The habit must reach the store, but that
  // screen must not be closed in place of the habit page.
  await act(async () => accept())
  await waitFor(() => expect(store.getState().habits.userHabits).toHaveProperty('101'))
  expect(openRoutes().at(-1)).toBe('GOAL_COMPLETED')
  await act(async () => navigationService.goBack())
  // Once uncovered, the habit page goes away together with the list and HABIT_SELECT_TYPE below
  // it.
  await waitFor(() => expect(openRoutes()).toEqual(['BOTTOM_TAB_NAVIGATOR']))
})

// Each row has the origin passed to the page and the routes left after closing. INSIGHTS is only a
// parameter here, as this navigator has no such screen.
test.each([
  [undefined, ['HABIT_SELECT_TYPE', 'HABIT_SELECT']],
  ['GOAL_COMPLETED', ['BOTTOM_TAB_NAVIGATOR']],
  ['INSIGHTS', ['BOTTOM_TAB_NAVIGATOR']],
] as const)('a page opened from %s leads back', async (fromRoute, routes) => {
  await open('habit')
  if (fromRoute) await act(async () => navigationService.reset(0, [{ name: 'BOTTOM_TAB_NAVIGATOR' }]))
  // The celebration is open on top of another screen.
  if (fromRoute === 'GOAL_COMPLETED') {
    // With the habit page there are now four routes: the tabs, HABIT_SELECT_TYPE, GOAL_COMPLETED
    // and HABIT_INFO. Closing must remove the upper three, not just the last.
    await act(async () => navigationService.navigate(ROUTES.HABIT_SELECT_TYPE))
    await act(async () => navigationService.navigate(fromRoute))
  }
  await act(async () => navigationService.navigate(ROUTES.HABIT_INFO, { habitId: 26, type: 'habit', fromRoute }))
  await screen.findByText('Out of the door.')
  await press('Close')
  await waitFor(() => expect(openRoutes()).toEqual(routes))
})

test('the page closes when a new catalogue lacks its habit', async () => {
  const { dispatch } = await open('habit')
  await press('View habit 26')
  await screen.findByText('Out of the door.')
  // Habit 26 is in no category of the new catalogue, while 17 remains.
  await act(async () => dispatch(setHabitsRoutinesCategories(categories, { 1: [drink] }, {})))
  await waitFor(() => expect(openRoutes().at(-1)).toBe('HABIT_SELECT'))
})

test('a catalogue that was not there at the start of the app is loaded when it is opened, or when asked again', async () => {
  // Must come before `open`, because the list already requests the missing catalogue when it is
  // opened.
  answerRequests({})
  await open('habit', { categories: [], habits: {}, routines: {}, topHabits: [] })
  await screen.findByText('This could not be loaded.')
  answerRequests({
    'GET habits/all-habits': () => [{ ...categories[0], habits: [drink] }],
    'GET habits/top': () => [17],
  })
  // The answers were replaced just before, so the same request now succeeds without opening the
  // screen again.
  await press('Try again')
  await screen.findByRole('button', { name: 'View habit 17' })
})
