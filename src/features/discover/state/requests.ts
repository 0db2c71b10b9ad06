/*
 * Wraps the server calls for the feed, the carousel, likes, bookmarks and stories. The loading
 * calls pass a shape for the answer, while those that change a like or bookmark pass none. The two
 * loaders of feed entries also rearrange the answer, so that both resolve to a `FeedPage`.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import { isNumber, isText, listOf, orNull, recordOf } from '@/core/store/shapes'
import type { FeedEntry, FeedPage, InsightId, InsightItem, StoriesPage, StoryItem, SuperStoryItem } from './records'

/** Page numbers count down to 0. The default is the newest page. */
type Page = number | null | undefined

const items = listOf(recordOf({ type: isText }))
/** A group of items has no type. */
const entries = listOf(recordOf({ items: orNull(items) }))
/**
 * One shape serves stories and super stories, because both have a numeric id and a list of slides.
 */
const story = recordOf({ id: isNumber, files: listOf(isText) })
const storiesPage = recordOf({ stories: listOf(story), page: isNumber, count: isNumber })

export async function getFeedAPI(page?: Page): Promise<FeedPage> {
  const answer = await fetchApi<FeedPage>('feed', {
    query: { page },
    shape: recordOf({ feed: entries, page: isNumber, count: isNumber }),
  })
  // Code that tells groups from items, such as `updateEntry`, looks at `type`, which a group
  // arrives without. An entry `{ items: [a, b] }` becomes `{ items: [a, b], type: 'carousel' }`.
  const feed = answer.feed.map(entry => ('items' in entry ? { ...entry, type: 'carousel' as const } : entry))
  return { ...answer, feed }
}
export const getFeedLastUpdateAPI = () =>
  fetchApi<{ last_update?: string } | null>('feed/last-update', { shape: recordOf() })
export const getCarouselAPI = () => fetchApi<InsightItem[]>('carousel', { shape: items })

export const postLikeAPI = (insight_id: InsightId, is_liked: boolean) =>
  fetchApi('likes/insight', { method: 'POST', data: { insight_id, is_liked } })

export async function getBookmarkInsightAPI(page?: Page): Promise<FeedPage> {
  type Answer = { bookmarks: FeedEntry[]; page: number; count: number }
  const { bookmarks, ...rest } = await fetchApi<Answer>('bookmarks/insight', {
    query: { page },
    shape: recordOf({ bookmarks: entries, page: isNumber, count: isNumber }),
  })
  // The list is renamed from `bookmarks` to `feed`; page and count pass through.
  return { feed: bookmarks, ...rest }
}
/** Also for stories and super stories. */
export const postBookmarkInsightAPI = (id: InsightId, type: string) =>
  fetchApi('bookmarks/insight', { method: 'POST', data: { type, id } })
/**
 * Takes the same pair of values as adding, but sends it as `query` instead of `data`.
 */
export const deleteBookmarkInsightAPI = (id: InsightId, type: string) =>
  fetchApi('bookmarks/insight', { method: 'DELETE', query: { type, id } })

export const getStoriesAPI = () => fetchApi<StoryItem[]>('stories', { shape: listOf(story) })
export const getBookmarkStoriesAPI = (page?: Page) =>
  fetchApi<StoriesPage<StoryItem>>('bookmarks/stories', { query: { page }, shape: storiesPage })
export const getBookmarkSuperStoriesAPI = (page?: Page) =>
  fetchApi<StoriesPage<SuperStoryItem>>('bookmarks/super-stories', { query: { page }, shape: storiesPage })
