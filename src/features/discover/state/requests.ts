import { fetchApi } from '@/core/backend/fetch-api'
import type { FeedEntry, FeedPage, InsightId, InsightItem, StoriesPage, StoryItem, SuperStoryItem } from './records'

/** Pages count down to 0. Without a page the newest one comes. */
type Page = number | null | undefined

export async function getFeedAPI(page?: Page): Promise<FeedPage> {
  const answer = await fetchApi<FeedPage>('feed', { query: { page } })
  const feed = answer.feed.map(entry => ('items' in entry ? { ...entry, type: 'carousel' as const } : entry))
  return { ...answer, feed }
}
export const getFeedLastUpdateAPI = () => fetchApi<{ last_update?: string } | null>('feed/last-update')
export const getCarouselAPI = () => fetchApi<InsightItem[]>('carousel')

export const postLikeAPI = (insight_id: InsightId, is_liked: boolean) =>
  fetchApi('likes/insight', { method: 'POST', data: { insight_id, is_liked } })

export async function getBookmarkInsightAPI(page?: Page): Promise<FeedPage> {
  type Answer = { bookmarks: FeedEntry[]; page: number; count: number }
  const { bookmarks, ...rest } = await fetchApi<Answer>('bookmarks/insight', { query: { page } })
  return { feed: bookmarks, ...rest }
}
/** Stories and super stories too. */
export const postBookmarkInsightAPI = (id: InsightId, type: string) =>
  fetchApi('bookmarks/insight', { method: 'POST', data: { type, id } })
export const deleteBookmarkInsightAPI = (id: InsightId, type: string) =>
  fetchApi('bookmarks/insight', { method: 'DELETE', query: { type, id } })

export const getStoriesAPI = () => fetchApi<StoryItem[]>('stories')
export const getBookmarkStoriesAPI = (page?: Page) =>
  fetchApi<StoriesPage<StoryItem>>('bookmarks/stories', { query: { page } })
export const getBookmarkSuperStoriesAPI = (page?: Page) =>
  fetchApi<StoriesPage<SuperStoryItem>>('bookmarks/super-stories', { query: { page } })
