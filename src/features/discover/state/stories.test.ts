/*
 * Runs the story thunks and the slice against a test store, with fake timers so that the age of
 * watch marks is exact. The cases cover the order and expiry of watched stories, likes copied from
 * bookmarks, and the paged loading of saved stories.
 */
import { answerRequests, createTestStore } from '../../../../testing/store'
import type { StoryItem, SuperStoryItem } from './records'
import { fetchBookmark, setFullWatchedStory, setWatchedStoriesId } from './stories'
import { setFirstPageBookmarks, setNewStories, setSortedStoresByWatched } from './stories-slice'

const story = (id: number, fields: Partial<StoryItem> = {}) =>
  ({ id, type: 'story', files: [] as string[], ...fields }) as StoryItem
const HOUR = 3600

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 10, 12) }))
afterEach(() => jest.useRealTimers())

it('keeps watched stories at the end for four days, and a watched super story watched', () => {
  const now = Date.now() / 1000
  const superStories = { 3: { id: 1000030, type: 'super_story' } as SuperStoryItem }
  const { dispatch, getState } = createTestStore({
    stories: {
      superStories,
      fullWatched: {
        1: { isFull: true, timeAdded: now - 95 * HOUR },
        2: { isFull: true, timeAdded: now - 96 * HOUR },
        9: { isFull: true, timeAdded: now },
      },
    },
  })
  dispatch(setFullWatchedStory(1000030))
  jest.advanceTimersByTime(1000)
  // Mark 2 is now 96 hours and one second old and gets dropped; mark 1 is an hour younger and
  // stays. Mark 9 goes because the new list has no such story, while the super story's mark stays
  // without being in it.
  dispatch(setNewStories([story(1), story(2), story(3)]))
  expect(getState().stories.newStories.map(({ id }) => id)).toEqual([2, 3, 1])
  expect(Object.keys(getState().stories.fullWatched)).toEqual(['1', '1000030'])

  dispatch(setWatchedStoriesId(2))
  // Story 1 already has a mark, so this changes nothing: it stays fully watched, and its time
  // remains older than that of story 2.
  dispatch(setWatchedStoriesId(1))
  dispatch(setSortedStoresByWatched())
  expect(getState().stories.newStories.map(({ id }) => id)).toEqual([3, 1, 2])
  expect(getState().stories.fullWatched[1].isFull).toBe(true)
})

it('takes likes over from the bookmarks and leaves other stories as they are', () => {
  const { dispatch, getState } = createTestStore({ stories: { newStories: [story(1), story(2)] } })
  const [, other] = getState().stories.newStories
  dispatch(setFirstPageBookmarks({ stories: [story(1, { is_liked: true, title: 'New title' })], page: 2, count: 3 }))
  const { newStories, pageInfo } = getState().stories
  // The title isn't among the copied fields, and `toEqual` ignores those that are undefined.
  expect(newStories[0]).toEqual(story(1, { is_liked: true }))
  expect(newStories[1]).toBe(other)
  expect(pageInfo).toEqual({ page: 2, count: 3 })
})

it('shows a short first page of saved stories at once, fills it with the next one, and loads each once', async () => {
  const pages: Record<string, StoryItem[]> = { 4: [story(9)], 3: [story(9), story(8)] }
  const requests = answerRequests({
    'GET bookmarks/stories': ({ query: { page = '4' } }) => ({ stories: pages[page], page: Number(page), count: 5 }),
  })
  const { dispatch, getState } = createTestStore()
  // The first call sets the loading flag before it awaits anything, so the call for page 2 returns
  // without a request.
  await Promise.all([dispatch(fetchBookmark()), dispatch(fetchBookmark(2))])
  expect(getState().stories.bookmarkStories.map(({ id }) => id)).toEqual([9])
  await jest.advanceTimersByTimeAsync(0)
  expect(requests.map(({ query }) => query.page)).toEqual([undefined, '3'])
  // Page 3 repeats story 9, which is added only once. Two stories are still fewer than five, but a
  // page loaded by number doesn't trigger another.
  expect(getState().stories.bookmarkStories.map(({ id }) => id)).toEqual([9, 8])
  expect(getState().stories).toMatchObject({ pageInfo: { page: 3 }, isLoadingNextPage: false })
})
