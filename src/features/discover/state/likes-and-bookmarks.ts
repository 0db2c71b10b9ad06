import type { AppThunk } from '@/app/store/state'
import { findItemInFeeds, type FoundItem } from './find-item'
import { updateCarouselItem, updateFeedItem } from './insight-slice'
import type { InsightId } from './records'
import { deleteBookmarkInsightAPI, postBookmarkInsightAPI, postLikeAPI } from './requests'
import { updateStoryItem } from './stories-slice'
import type { StoryFields } from './story-updates'

/** Lays the fields over the copies of an item wherever it is shown. */
export const updateAllContent =
  ({ id, type }: FoundItem, params: StoryFields): AppThunk =>
  dispatch => {
    if (type === 'story' || type === 'super_story') {
      dispatch(updateStoryItem(Number(id), type, params))
    } else {
      dispatch(updateCarouselItem(id, type, params))
      dispatch(updateFeedItem(id, type, params))
    }
  }

/** Shows the change at once and takes it back, answering false, when the server did not take it. */
const tryChange =
  (
    item: FoundItem,
    after: StoryFields,
    before: StoryFields,
    request: () => Promise<unknown>,
  ): AppThunk<Promise<unknown>> =>
  async dispatch => {
    dispatch(updateAllContent(item, after))
    try {
      return await request()
    } catch {
      dispatch(updateAllContent(item, before))
      return false
    }
  }

/** Does nothing when the item is not loaded. */
export const sendRate =
  (id: InsightId, type: string, is_liked: boolean): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { feed, feedBookmark, carousel, habitsCarousel } = getState().insight
    const { newStories, bookmarkStories, superStories, bookmarkSuperStories } = getState().stories
    const contents = [feed, feedBookmark, carousel, habitsCarousel]
    const stories = [newStories, bookmarkStories, superStories, bookmarkSuperStories]
    const item = findItemInFeeds([...contents, ...stories], id, type)
    if (!item) return
    const likes_count = (item.likes_count ?? 0) + (is_liked ? 1 : -1)
    const before = { is_liked: item.is_liked, likes_count: item.likes_count }
    return dispatch(tryChange(item, { is_liked, likes_count }, before, () => postLikeAPI(id, is_liked)))
  }

/** Stories have an action of their own, see `switchStoryBookmark`. */
export const switchBookmark =
  (id: InsightId, type: string): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { feed, feedBookmark, carousel, habitsCarousel } = getState().insight
    const item = findItemInFeeds([feed, feedBookmark, carousel, habitsCarousel], id, type)
    if (!item) return
    if (item.type === 'story') return false
    const { in_bookmarks } = item
    const request = in_bookmarks ? deleteBookmarkInsightAPI : postBookmarkInsightAPI
    return dispatch(tryChange(item, { in_bookmarks: !in_bookmarks }, { in_bookmarks }, () => request(id, type)))
  }
