import { answerRequests, createTestStore } from '../../../../testing/store'
import { fetchCarousel, fetchFeedLastUpdate, fetchFeedPage, sortCarousels } from './feed'
import { sendRate, switchBookmark } from './likes-and-bookmarks'
import { addReadIdAC } from './insight-slice'
import type { FeedEntry, InsightItem } from './records'

const article = (id: number, fields: Partial<InsightItem> = {}): InsightItem => ({ id, type: 'article', ...fields })
const ids = (items: { id?: unknown }[]) => items.map(({ id }) => id)

it('shows what was read last, and forgets it once it has left the carousel', async () => {
  const { dispatch, getState } = createTestStore({
    insight: { carousel: [article(1), article(2), article(3)], readIds: { custom: [2, 99] } },
  })
  dispatch(addReadIdAC({ id: 1 }))
  expect(ids(getState().insight.carousel)).toEqual([1, 2, 3])
  dispatch(sortCarousels())
  expect(ids(getState().insight.carousel)).toEqual([3, 1, 2])

  answerRequests({ 'GET carousel': () => [article(1), article(4)] })
  await dispatch(fetchCarousel())
  expect(ids(getState().insight.carousel)).toEqual([4, 1])
  expect(getState().insight.readIds.custom).toEqual([99, 1])
})

it('adds the next page to a newest one that is short, and empties the feed when it has changed', async () => {
  const pages: Record<string, FeedEntry[]> = { 4: [article(9)], 3: [article(8)] }
  const requests = answerRequests({
    'GET feed': ({ query: { page = '4' } }) => ({ feed: pages[page], page: Number(page), count: 5 }),
    'GET feed/last-update': () => ({ last_update: '2026-03-01 10:00:00' }),
  })
  const { dispatch, getState } = createTestStore()
  const first = dispatch(fetchFeedPage())
  await expect(dispatch(fetchFeedPage(2))).resolves.toBeUndefined()
  await expect(first).resolves.toMatchObject({ page: 3 })
  expect(requests.map(({ query }) => query.page)).toEqual([undefined, '3'])
  expect(getState().insight).toMatchObject({ feed: pages, countPages: 5, isLoadNextPageFeed: false })

  await dispatch(fetchFeedLastUpdate())
  expect(getState().insight).toMatchObject({ feed: {}, countPages: null, lastFeedUpdate: '2026-03-01 10:00:00' })
})

it('changes likes and bookmarks wherever the item is shown, and back when the server refuses', async () => {
  const group: FeedEntry = { type: 'carousel', in_carousel: true, items: [article(5), article(7, { likes_count: 2 })] }
  const insight = { feed: { 1: [article(7), group], 0: [group] }, carousel: [article(7)] }
  const store = createTestStore({ insight })
  const likes = () => {
    const { feed, carousel } = store.getState().insight
    return [feed[0][0], feed[1][1]]
      .flatMap(entry => ('items' in entry ? entry.items[1].likes_count : []))
      .concat(carousel[0].likes_count)
  }
  let isRefused = false
  const take = () => {
    if (isRefused) throw new Error('refused')
    return true
  }
  const requests = answerRequests({ 'POST likes/insight': take, 'POST bookmarks/insight': take })

  await expect(store.dispatch(sendRate(7, 'article', true))).resolves.toBe(true)
  expect(likes()).toEqual([3, 2, 3]) // in the feed, only the first copy changes
  isRefused = true
  const refused = store.dispatch(sendRate(7, 'article', false))
  expect(likes()).toEqual([2, 2, 2])
  await expect(refused).resolves.toBe(false)
  expect(likes()).toEqual([3, 2, 3])

  await expect(store.dispatch(switchBookmark(7, 'article'))).resolves.toBe(false)
  expect(store.getState().insight.carousel[0].in_bookmarks).toBeFalsy()
  await store.dispatch(switchBookmark(8, 'article'))
  expect(requests).toHaveLength(3)

  // After quick taps only the final state is sent, and none if it equals the original one.
  isRefused = false
  await Promise.all([true, false].map(isLiked => store.dispatch(sendRate(7, 'article', !isLiked))))
  expect(likes()).toEqual([3, 2, 3])
  expect(requests).toHaveLength(3)
})
