import type { AppState, AppThunk } from '@/app/store/state'
import { connected } from '@/core/backend/connection'
import { createLatestWriteQueue } from '@/core/store/latest-write'
import { t } from '@/core/texts'
import { updateCarouselItem, updateFeedItem } from './insight-slice'
import type { FeedEntry, InsightId, StoryItem, SuperStoryItem } from './records'
import { deleteBookmarkInsightAPI, postBookmarkInsightAPI, postLikeAPI } from './requests'
import { updateStoryItem, type StoryFields } from './stories-slice'

type Entry = FeedEntry | StoryItem | SuperStoryItem
type FoundItem = Exclude<Entry, { type: 'carousel' }>

/** Updates the fields in all copies of an item. */
const updateAllContent =
  ({ id, type }: FoundItem, params: StoryFields): AppThunk =>
  dispatch => {
    if (type === 'story' || type === 'super_story') {
      dispatch(updateStoryItem({ id: Number(id), type, params }))
    } else {
      dispatch(updateCarouselItem({ id, type, params }))
      dispatch(updateFeedItem({ id, type, params }))
    }
  }

/** Each item has one queue for its like and one for its bookmark. */
const write = createLatestWriteQueue<StoryFields>(
  (a, b) => Boolean(a.is_liked) === Boolean(b.is_liked) && Boolean(a.in_bookmarks) === Boolean(b.in_bookmarks),
)

/** Applies the change at once. If the request fails, reverts it, shows an error and resolves to false. */
const tryChange =
  (item: FoundItem, after: StoryFields, request: () => Promise<unknown>): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const names = Object.keys(after) as (keyof StoryFields)[]
    const before = Object.fromEntries(names.map(name => [name, item[name]]))
    dispatch(updateAllContent(item, after))
    const { end, confirmed } = await write([item.type, item.id, ...names].join(), before, after, async () => {
      await request()
      return true
    })
    if (end !== 'failed') return true
    dispatch(updateAllContent(item, confirmed))
    connected().showError(t('HABIT_ERRORS.NOT_SAVED'))
    return false
  }

const getContents = ({ feed, feedBookmark, carousel, habitsCarousel, openItem }: AppState['insight']): Entry[] => [
  ...[feed, feedBookmark, [carousel], habitsCarousel].flatMap(lists => Object.values(lists).flat()),
  ...(openItem ? [openItem] : []),
]

/** Also finds items in the rows of the feed. */
function findItemInFeeds(entries: Entry[], id: InsightId, type: string) {
  const items = entries.flatMap(entry => ('items' in entry && entry.in_carousel ? entry.items : entry))
  return items.find(item => item.id === id && item.type === type) as FoundItem | undefined
}

/** The copy of an item in the feed, the carousels, the viewer or the stories. */
export function findLoadedItem({ insight, stories }: AppState, id: InsightId, type: string) {
  const { newStories, bookmarkStories, superStories, bookmarkSuperStories } = stories
  const allStories = [...newStories, ...bookmarkStories, ...Object.values(superStories), ...bookmarkSuperStories]
  return findItemInFeeds([...getContents(insight), ...allStories], id, type)
}

/** Does nothing when the item is not loaded. */
export const sendRate =
  (id: InsightId, type: string, is_liked: boolean): AppThunk<Promise<boolean | void>> =>
  async (dispatch, getState) => {
    const item = findLoadedItem(getState(), id, type)
    if (!item) return
    const likes_count = Math.max(0, (item.likes_count ?? 0) + (is_liked ? 1 : -1))
    return dispatch(tryChange(item, { is_liked, likes_count }, () => postLikeAPI(id, is_liked)))
  }

/** Stories have an action of their own, see `switchStoryBookmark`. */
export const switchBookmark =
  (id: InsightId, type: string): AppThunk<Promise<boolean | void>> =>
  async (dispatch, getState) => {
    const item = findItemInFeeds(getContents(getState().insight), id, type)
    if (!item) return
    return item.type === 'story' ? false : dispatch(keep(item, !item.in_bookmarks))
  }

export const switchStoryBookmark = (story: StoryItem | SuperStoryItem, in_bookmarks: boolean) =>
  keep(story, in_bookmarks)

const keep = (item: FoundItem, in_bookmarks: boolean) =>
  tryChange(item, { in_bookmarks }, () =>
    (in_bookmarks ? postBookmarkInsightAPI : deleteBookmarkInsightAPI)(item.id, item.type),
  )
