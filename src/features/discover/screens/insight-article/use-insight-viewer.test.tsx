/*
 * Runs the viewer's hook against a test store with two loaded feed pages and answered requests.
 * `open` returns helpers to turn pages and to read what was tracked and requested since the last
 * look. The first test walks towards both ends of the list, the second empties the feed under an
 * open item.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import * as events from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { FeedRouteParams } from '@/core/navigation/route-params'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { clearFeed } from '../../state/insight-slice'
import type { InsightItem } from '../../state/records'
import { useInsightViewer } from './use-insight-viewer'

const item = (id: number, type = 'article') => ({ id, type }) as InsightItem

function open(id: number, params: Partial<FeedRouteParams> = {}) {
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  // Quotes aren't shown in the viewer, so the loaded pages add requests but no items to swipe to.
  const quotes = [11, 12, 13, 14, 15].map(quote => item(quote, 'quote'))
  const requests = answerRequests({ 'GET feed': ({ query }) => ({ feed: quotes, page: +query.page, count: 5 }) })
  // The viewer goes through this as 7, video 7, 6, 4, 3, 2: the higher page number comes first and
  // the quote is skipped. Two items share the id 7, so an id alone doesn't identify one.
  const feed = { 3: [item(7), item(7, 'video'), item(6), item(5, 'quote')], 2: [item(4), item(3), item(2)] }
  const store = createTestStore({ insight: { feed, countPages: 5 } })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const route: FeedRouteParams = { item: item(id), page: 3, isOnlyBookmark: false, fromRoute: 'INSIGHTS', ...params }
  const { result } = renderHook(() => useInsightViewer(route), { wrapper })
  return {
    store,
    result,
    turn: (step: number) => act(async () => result.current.turn(step)),
    // `splice(0)` empties the record while reading it, so the next call returns newer events only.
    sent: () => track.mock.calls.splice(0).map(([, event, of]) => `${event} ${of?.content_id}`),
    loaded: () => requests.splice(0).map(({ query }) => query.page),
  }
}

it('tells what was opened and left, marks it as read, and loads pages before either end is reached', async () => {
  const scrollToItem = jest.fn()
  const { store, result, turn, sent, loaded } = open(6, { scrollToItem })
  await turn(1)
  expect(sent()).toEqual(['open 4', 'close 6'])
  expect(loaded()).toEqual([])
  // This turn starts at index 3 of 6 items, where 3 + 3 reaches the length, so page 1 is
  // requested. The turn before started at index 2 and stayed below it.
  await turn(1)
  expect(loaded()).toEqual(['1'])
  expect(scrollToItem.mock.calls).toEqual([
    [4, 'article'],
    [3, 'article'],
  ])
  // The way back goes over 4 and 6 to the video 7. The last turn starts at index 2, which is near
  // enough to the start to request page 4.
  for (const step of [-1, -1, -1]) await turn(step)
  expect(loaded()).toEqual(['4'])
  expect(result.current.previous).toEqual(item(7))
  // Items visited again aren't added twice.
  expect(store.getState().insight.readIds.custom).toEqual([6, 4, 3, 7])
})

it('keeps the item that somebody reads when the feed is emptied, lets it be liked, and returns with it', async () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
  const { store, result, turn } = open(7)
  await turn(1)
  // The list is empty now, so the open item has no neighbours, yet it must stay and still take a
  // like.
  act(() => void store.dispatch(clearFeed()))
  expect(result.current).toMatchObject({ item: item(7, 'video'), previous: undefined, next: undefined })
  act(() => void result.current.like())
  expect(result.current.item.is_liked).toBe(true)
  result.current.leave()
  expect(navigate.mock.calls[0]).toMatchObject([
    'INSIGHTS',
    { from: 'INSIGHT_ARTICLE', feed: { item: { type: 'video' }, hasTurned: true } },
  ])
})
