/*
 * Runs the Discover screen inside a real navigator and store, with only the requests answered by
 * the tests. The open helper renders the tab first and the screen afterwards, and each test then
 * presses, navigates or dispatches and looks at the result. Effects and requests finish over time,
 * so nearly every step is followed by settle.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { FlatList } from 'react-native'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore, type TestRequest } from '../../../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { navigationRef } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { t } from '@/core/texts'
import { startBack } from '@/platform/app-life/back'
import { clearFeed, setLastFeedUpdate } from '../../state/insight-slice'
import type { InsightItem } from '../../state/records'
import { InsightScreen } from './InsightScreen'

// The animations are replaced by nothing, as no test looks at them.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

/**
 * Holds only the fields these tests need, hence the cast.
 */
const anArticle = (id: number) => ({ id, type: 'article', title: `Article ${id}` }) as InsightItem

const Stack = createStackNavigator()
/**
 * Waits 50 ms inside act, so that answers, state changes and renders are done before the next
 * check.
 */
const settle = () => act(async () => new Promise(resolve => setTimeout(resolve, 50)))

/**
 * Finds the button by its accessible name, which for a card includes the title given by anArticle.
 */
const press = (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  return settle()
}

/** Discover with a feed of one page. Its code arrives when the tab is already open. */
async function open(answers: Record<string, (request: TestRequest) => unknown> = {}, params = {}, isConnected = true) {
  // The answers of a test come last and replace the defaults for the same request.
  answerRequests({
    'GET feed': () => ({ feed: [1, 2, 3, 4, 5].map(anArticle), page: 0, count: 1 }),
    'GET stories': () => [],
    ...answers,
  })
  const store = createTestStore({
    app: { isConnected },
    tooltips: { enterBookmarkTooltip: true, exitBookmarkTooltip: true },
  })
  // Without the code, the route exists and is focused but renders nothing.
  const show = (hasCode: boolean) => (
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="INSIGHTS" initialParams={params}>
            {() => hasCode && <InsightScreen />}
          </Stack.Screen>
          <Stack.Screen name="INSIGHT_ARTICLE">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  )
  // The first render opens the tab empty, and the second brings the screen into it, so the screen
  // mounts after the focus has already happened.
  const { rerender } = render(show(false))
  await settle()
  rerender(show(true))
  await settle()
  return store
}

it('opens an article also when its code came after the tab was opened', async () => {
  await open()
  await press('Article 2')
  const { name, params } = navigationRef.getCurrentRoute()!
  expect(name).toBe('INSIGHT_ARTICLE')
  const { item, scrollToItem } = (params as RouteParams['INSIGHT_ARTICLE']).feed
  expect(item.id).toBe(2)
  // The reader swipes on faster than the cards are rendered.
  expect(() => scrollToItem?.(4, 'article')).not.toThrow()
})

it('goes back from the saved insights to all of them', async () => {
  startBack(() => false)
  await open()
  await press('Saved insights')
  expect(screen.queryByText('Article 2')).toBeNull()
  // Stands for the back button of the browser.
  dispatchEvent(new PopStateEvent('popstate'))
  await settle()
  expect(screen.getByText('Article 2')).toBeTruthy()
})

it('counts a feed that is renewed while it is shown as seen', async () => {
  // The fake clock moves along with real time, because settle waits for a timer that would
  // otherwise never fire.
  jest.useFakeTimers({ advanceTimers: true })
  const { dispatch, getState } = await open()
  // The clock is set to the very time of the update, so that the opening noted for the renewed
  // feed can be compared exactly.
  jest.setSystemTime(new Date('2099-03-01T10:00:00'))
  act(() => void dispatch(setLastFeedUpdate('2099-03-01 10:00:00')))
  await settle()
  expect(getState().insight.lastOpening).toBe('2099-03-01 10:00:00')
  // The other tests wait on real timers.
  jest.useRealTimers()
})

it('does not say that nothing is saved when a story leads to the bookmarks and they fail to load', async () => {
  await open({}, { from: 'INSIGHT_STORY', isOnlyBookmark: true })
  // Both checks are needed: the failure must be offered for another try, and the text for having
  // no bookmarks must be absent.
  expect(screen.getByText('Try again')).toBeTruthy()
  expect(screen.queryByText(t('INSIGHT.EMPTY_BOOKMARK_TITLE'))).toBeNull()
})

it('keeps its cards when the feed is renewed without a connection while the bookmarks are shown', async () => {
  const { dispatch } = await open()
  await press('Saved insights')
  expect(screen.queryByText('Article 2')).toBeNull()
  // From here on no request has an answer, so the cleared feed can't be loaded again and the cards
  // must come from what the list has kept.
  answerRequests({})
  act(() => void dispatch(clearFeed()))
  await press('All insights')
  expect(screen.getByText('Article 2')).toBeTruthy()
})

it('says that it could not load when it is first opened without a connection, and loads once with it', async () => {
  let isOnline = false
  const answer = jest.fn(() => {
    if (!isOnline) throw new Error('offline')
    return { feed: [1, 2, 3, 4, 5].map(anArticle), page: 0, count: 1 }
  })
  const { dispatch } = await open({ 'GET feed': answer }, {}, false)
  expect(screen.getByText('Try again')).toBeTruthy()
  isOnline = true
  // Forgets the calls made while offline, so that the count below covers only the reconnection.
  answer.mockClear()
  act(() => void dispatch(setIsConnectedAC(true)))
  await settle()
  expect(answer).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Article 2')).toBeTruthy()
})

it('loads stories that have failed when somebody comes back', async () => {
  let isBusy = true
  const story = { id: 1, type: 'story', title: 'No hurry', files: [] }
  await open({
    'GET stories': () => {
      if (isBusy) throw new Error('busy')
      return [story]
    },
  })
  // Leaving for an article and going back gives the screen its focus again, which is what repeats
  // the failed request.
  await press('Article 2')
  isBusy = false
  act(() => navigationRef.goBack())
  await settle()
  expect(screen.getByText('No hurry')).toBeTruthy()
})

it('stays in its place after the pressed article, and follows a reader who went on to another', async () => {
  // Only the call is counted. The mock keeps the list from really scrolling.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockReturnValue()
  await open()
  // Opens an article and returns with the params a reader would bring along. hasTurned tells
  // whether they went on to another article.
  const close = async (hasTurned: boolean) => {
    await act(async () => navigationRef.dispatch(StackActions.push('INSIGHT_ARTICLE')))
    const params = { from: 'INSIGHT_ARTICLE', feed: { item: anArticle(4), hasTurned } }
    await act(async () => navigationRef.dispatch(StackActions.popTo('INSIGHTS', params)))
    await settle()
  }
  // Without a turn the list must keep its position, even though the params name an item.
  await close(false)
  expect(scroll).not.toHaveBeenCalled()
  await close(true)
  expect(scroll).toHaveBeenCalledTimes(1)
})
