/*
 * Runs the story screen inside a real stack navigator with a test store, and drives it by button
 * presses, navigation calls and fake time. Each test begins with open, which renders everything
 * and navigates to the story. Time passes only through wait, which open and press call too, so
 * their milliseconds count towards the duration of the slides. Answers to requests are set up
 * before the press that needs them.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { letMotionTakeTime } from '../../../../../testing/moving'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import * as events from '@/core/analytics/track-event'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import type { StoriesState } from '../../state/stories-slice'
import { InsightStoryScreen } from './InsightStoryScreen'

jest.mock('@/ui/dialogs/banner')
// Pictures load at once.
jest.mock('@/ui/pictures/CachedImage', () => ({
  CachedImage: ({ onLoad }: { onLoad?: () => void }) => {
    // React is loaded in here because jest lifts the mock above the imports and does not let its
    // factory use variables from outside.
    const { useEffect, useRef } = jest.requireActual<typeof import('react')>('react')
    // The ref keeps the first onLoad, and the empty dependency list calls it once per mount, so
    // later renders report nothing again.
    const load = useRef(onLoad)
    useEffect(() => load.current?.(), [])
    return null
  },
}))

beforeEach(() => {
  jest.useFakeTimers()
  letMotionTakeTime()
})
// Restoring the mocks also removes the spy on trackEvent, so its calls do not leak into the next
// test.
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

/** In steps, because React only renders between them. */
async function wait(ms: number) {
  // Rounds up to full steps: wait(250) takes three and advances 300 ms.
  for (let rest = ms; rest > 0; rest -= 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
/**
 * Presses the first match and throws if there is none. Its 400 ms also run on the slide timer.
 */
const press = async (name: string) => {
  fireEvent.click(screen.getAllByRole('button', { name })[0])
  await wait(400)
}
/**
 * The result is asserted to exist, so call this only after open has rendered the navigator.
 */
const route = () => navigationRef.getCurrentRoute()!

const files = ['/1.png', '/2.png']
const aStory = (id: number, fields: Partial<StoryItem> = {}): StoryItem => ({
  id,
  type: 'story',
  title: `Story ${id}`,
  preview: '/0.png',
  files,
  linked_article_page: null,
  ...fields,
})
/**
 * With a single file the first slide is also the last, so the footer can show its button at once.
 * The habit id equals the story id: 7 and 8 exist in the store that open creates, 99 does not.
 */
const aSuperStory = (id: number, fields: Partial<SuperStoryItem> = {}): SuperStoryItem => ({
  id,
  type: 'super_story',
  title: `Super ${id}`,
  preview: '/0.png',
  files: ['/1.png'],
  habit_id: 1,
  user_link_habit_id: id,
  transit: 'button',
  button: { name: 'Remind me', action: 'habit_reminder' },
  ...fields,
})

const Stack = createStackNavigator()

async function open(
  item: StoryItem | SuperStoryItem,
  params: Partial<StoryRouteParams>,
  stories: Partial<StoriesState>,
) {
  const store = createTestStore({ stories, habits: { userHabits: { 7: aHabit(7), 8: aHabit(8) } } })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="BACK_DOOR">{() => null}</Stack.Screen>
          <Stack.Screen name="INSIGHT_STORY" component={InsightStoryScreen as never} />
          <Stack.Screen name="SETTINGS_HABIT_TIME">{() => null}</Stack.Screen>
          <Stack.Screen name="BOTTOM_TAB_NAVIGATOR">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // The params come last, so a test can override any of these fields, even superStory, which
  // otherwise follows the type of the item.
  const story = {
    item,
    fromRoute: 'BACK_DOOR',
    place: null,
    superStory: item.type === 'super_story',
    ...params,
  } as const
  // The navigator starts on its first screen, BACK_DOOR, so the story has a screen to return to
  // when it closes.
  act(() => navigationService.navigate('INSIGHT_STORY', { story }))
  await wait(700)
  return store
}

it('plays one slide after the other, then the next story, and closes after the last', async () => {
  const track = jest.spyOn(events, 'trackEvent')
  const newStories = [aStory(1, { texts: ['Go out.', 'Ten minutes count.'] }), aStory(2, { files: ['/3.png'] })]
  const { getState } = await open(newStories[0], {}, { newStories })
  const marks = () => Object.entries(getState().stories.fullWatched).map(([id, { isFull }]) => [id, isFull])
  expect(marks()).toEqual([['1', false]])

  screen.getByRole('heading', { name: 'Story 1' })
  await press('Next')
  screen.getByText('2 of 2: Ten minutes count.')
  await press('Back')
  // The first slide restarts, so both take their full time.
  await wait(4000)
  // Since the press on Back 4.4 s have passed, 400 ms of them inside press, which is too short for
  // both slides. After another 6.5 s, at 10.9 s, both are over and the second story is playing.
  expect(marks()).toEqual([['1', false]])
  await wait(6500)
  expect(marks()).toEqual([['1', true]])
  expect(route().name).toBe('INSIGHT_STORY')
  await wait(5000)
  // The screen below receives the story that was shown last, 2, and not the one it was opened
  // with.
  expect(route()).toMatchObject({ name: 'BACK_DOOR', params: { from: 'INSIGHT_STORY', story: { item: { id: 2 } } } })
  expect(marks()).toEqual([
    ['1', true],
    ['2', true],
  ])
  expect(getState().stories.isOpeningStory).toBe(false)
  // The opening of story 1 does not appear among the events, though the spy was there before it.
  // Moving on sends an open for story 2 but no close for story 1; the close comes once, when the
  // screen is left.
  expect(track.mock.calls.map(([, event, params]) => `${event} ${params?.content_id}`)).toEqual([
    'success 1',
    'open 2',
    'success 2',
    'close 2',
  ])
})

it('lets the button of a saved story act for its own habit, and shows none for a habit that is gone', async () => {
  const bookmarkSuperStories = [aSuperStory(7), aSuperStory(99), aSuperStory(8)]
  await open(bookmarkSuperStories[0], { isOnlyBookmark: true }, { bookmarkSuperStories })
  expect(screen.getAllByText('Remind me')).toHaveLength(1)
  await press('Next')
  // Stories 7 and 8 now stand on either side and their habits exist, but the screen passes
  // hasHabit as true only for the shown story. The text must therefore be missing altogether.
  expect(screen.queryByText('Remind me')).toBeNull()
  await press('Next')
  await press('Remind me')
  // The id has to be 8: the route was opened with story 7, so this shows that the button follows
  // the story on screen.
  expect(route()).toMatchObject({ name: 'SETTINGS_HABIT_TIME', params: { currentUserHabitId: 8 } })
})

it('opens another super story while one is open', async () => {
  const [first, second] = [aSuperStory(7), aSuperStory(8)]
  await open(first, {}, { superStories: { 7: first, 8: second } })
  const { story } = route().params as { story: StoryRouteParams }
  // Navigating to the route that is already open changes its params instead of adding a screen, so
  // the mounted player has to take up the new item.
  act(() => navigationService.navigate('INSIGHT_STORY', { story: { ...story, item: second } }))
  await wait(700)
  // getByRole throws unless exactly one heading matches, so this line is the assertion.
  screen.getByRole('heading', { name: 'Super 8' })
})

it('says once where saved stories are, but not when saving has failed', async () => {
  // The handler reads this flag at each request, so the first save fails and the second succeeds.
  let isOnline = false
  answerRequests({
    'POST bookmarks/insight': () => {
      if (!isOnline) throw new Error('offline')
      return true
    },
  })
  const story = aSuperStory(7)
  await open(story, {}, { superStories: { 7: story } })
  await press('Save')
  expect(screen.getAllByRole('button', { name: 'Save' })).toHaveLength(1)
  expect(screen.queryByText('View')).toBeNull()
  isOnline = true
  await press('Save')
  expect(screen.getByText('View')).toBeTruthy()
  expect(screen.getAllByRole('button', { name: 'Remove from saved' })).toHaveLength(1)

  // Going back removes the screen and the same params open a new one. The tip must still stay
  // away, so the knowledge that it was shown has to outlive the screen.
  const { params } = route()
  act(() => navigationService.goBack())
  await wait(700)
  act(() => navigationService.navigate('INSIGHT_STORY', params as never))
  await wait(700)
  expect(screen.queryByText('View')).toBeNull()
})

it('leads to the saved stories at once, however long they take to load', async () => {
  // The promise for the list never settles, so the test can pass only if the change of screen does
  // not wait for it.
  answerRequests({ 'POST bookmarks/insight': () => true, 'GET bookmarks/insight': () => new Promise(() => {}) })
  const story = aSuperStory(7)
  await open(story, {}, { superStories: { 7: story } })
  await press('Save')
  fireEvent.click(screen.getByText('View'))
  await wait(100)
  expect(route()).toMatchObject({ name: 'BOTTOM_TAB_NAVIGATOR', params: { screen: 'INSIGHTS' } })
})
