/*
 * Checks which events the feed sends as entries come into view and leave it, and which source they
 * get. The tests on viewing move fake timers forward and compare what was sent since the previous
 * check.
 */
import * as events from '@/core/analytics/track-event'
import type { InsightItem } from '../../state/records'
import { createFeedEvents } from './feed-events'

const item = (id: number, type: string) => ({ item: { id, type } as InsightItem, index: id })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function setUp() {
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  // The feed asks for the mode at each event, so a test can still change this object after the
  // set-up.
  const mode = { isOnlyBookmark: false, isPreviewEventEnabled: true }
  const feed = createFeedEvents(() => mode)
  // Emptying the recorded calls makes each result hold only the events since the one before.
  const sent = () => track.mock.calls.splice(0).map(([, event, params]) => `${event} ${params?.content_id}`)
  return { feed, mode, sent, track }
}

it('a quotation opens and is read by being looked at, once', () => {
  const { feed, sent } = setUp()
  feed.handleViewable([item(1, 'article'), item(2, 'quote')])
  expect(sent()).toEqual(['preview 1', 'preview 2'])
  jest.advanceTimersByTime(2000)
  // The article stays at its preview, because it isn't read in the feed.
  expect(sent()).toEqual(['open 2'])
  jest.advanceTimersByTime(5000)
  expect(sent()).toEqual(['success 2'])
  feed.handleViewable([item(2, 'quote')])
  jest.advanceTimersByTime(10_000)
  expect(sent()).toEqual([])
})

it('what scrolls out of sight too early is read only when it comes back', () => {
  const { feed, sent } = setUp()
  feed.handleViewable([item(2, 'quote')])
  jest.advanceTimersByTime(2000)
  // With no story in view, this cancels the pending success of the quotation.
  feed.handleViewable([item(3, 'article')])
  jest.advanceTimersByTime(9000)
  expect(sent()).toEqual(['preview 2', 'open 2', 'preview 3'])
  feed.handleViewable([item(2, 'quote')])
  // The wait for success starts anew on the return, without a second preview or opening.
  jest.advanceTimersByTime(4000)
  expect(sent()).toEqual(['success 2'])
})

it('a row of small cards reports only what comes by swiping', () => {
  const { feed, sent } = setUp()
  const [first, second, third] = [0, 1, 2].map(id => item(id, 'article'))
  // Rows are rendered before they come into the window, and anew after the saved insights.
  feed.handleFeatured([first, second])
  feed.handleFeatured([first, second])
  expect(sent()).toEqual([])
  // The first index is 1, so the row reports now. Both items are still new because the calls above
  // recorded nothing.
  feed.handleFeatured([second, third])
  expect(sent()).toEqual(['preview 1', 'preview 2'])
})

// The mode is checked before the fields of the item, so a featured item among the saved ones comes
// from the bookmarks.
it.each([
  ['preview', {}, false, 'feed_discover'],
  ['preview', { in_featured: true }, false, 'featured_discover'],
  ['preview', { type: 'story' }, false, 'story_discover'],
  ['open', { in_featured: true }, true, 'bookmarks_discover'],
  ['bookmark_add', {}, false, 'content_preview'],
  ['bookmark_remove', {}, true, 'content_bookmark'],
])('%s of %j, among the saved ones: %s, comes from %s', (event, fields, isOnlyBookmark, source) => {
  const { feed, mode } = setUp()
  mode.isOnlyBookmark = isOnlyBookmark
  expect(feed.getSource({ id: 1, type: 'article', ...fields } as InsightItem, event)).toBe(source)
})
