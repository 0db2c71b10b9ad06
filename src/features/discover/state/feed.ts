import type { AppThunk } from '@/app/store/state'
import { NO_HABIT } from '@/features/habits/state/habit-constants'
import { getHabitsCarouselAPI } from '@/features/habits/state/requests'
import { feedOpened, insightRead } from './announcements'
import {
  addReadIdAC,
  clearFeed,
  setCarousel,
  setFeedPage,
  setHabitsCarousel,
  setLastFeedUpdate,
  setLoadFeed,
  stampLastOpening,
  updateReadIds,
  type ReadMark,
} from './insight-slice'
import type { FeedPage, HabitsCarousel, InsightId, InsightItem } from './records'
import { getBookmarkInsightAPI, getCarouselAPI, getFeedAPI, getFeedLastUpdateAPI } from './requests'

/** A page with fewer entries doesn't fill a screen, so the next one is loaded too. */
const SHORT_PAGE = 5

/**
 * Loads a page, by default the newest one. Only one load runs at a time and further calls do nothing, except for
 * `internal` ones.
 */
export const fetchFeedPage =
  (page?: number | null, isOnlyBookmark = false, clear = false, internal = false): AppThunk<Promise<FeedPage | void>> =>
  async (dispatch, getState) => {
    if (internal) return dispatch(loadPage(page, isOnlyBookmark, clear))
    if (getState().insight.isLoadNextPageFeed) return
    dispatch(setLoadFeed(true))
    try {
      return await dispatch(loadPage(page, isOnlyBookmark, clear))
    } finally {
      dispatch(setLoadFeed(false))
    }
  }

const loadPage =
  (page: number | null | undefined, isOnlyBookmark: boolean, clear: boolean): AppThunk<Promise<FeedPage>> =>
  async dispatch => {
    const answer = await (isOnlyBookmark ? getBookmarkInsightAPI : getFeedAPI)(page)
    dispatch(setFeedPage({ ...answer, isOnlyBookmark, clear }))
    const isNewest = answer.page === answer.count - 1
    const needsMore = answer.feed.length < SHORT_PAGE && answer.page > 0 && isNewest
    return needsMore ? dispatch(loadPage(answer.page - 1, isOnlyBookmark, false)) : answer
  }

/** Clears the feed if it has changed on the server; the Discover screen then reloads it. */
export const fetchFeedLastUpdate =
  (): AppThunk<Promise<{ last_update?: string } | null>> => async (dispatch, getState) => {
    const answer = await getFeedLastUpdateAPI()
    if (answer?.last_update && answer.last_update !== getState().insight.lastFeedUpdate) {
      dispatch(clearFeed())
      dispatch(setLastFeedUpdate(answer.last_update))
    }
    return answer
  }

const unreadFirst = (items: InsightItem[], readIds: InsightId[]) => [
  ...items.filter(({ id }) => !readIds.includes(id)),
  ...items.filter(({ id }) => readIds.includes(id)),
]

/** Removes the read marks of items that are no longer in the carousel. */
function pruneReadIds(readIds: InsightId[], before: InsightItem[], after: InsightItem[]) {
  const left = before.filter(({ id }) => !after.some(item => item.id === id)).map(({ id }) => id)
  return readIds.filter(id => !left.includes(id))
}

const storeCarousel =
  (items: InsightItem[]): AppThunk =>
  (dispatch, getState) => {
    const { carousel, readIds } = getState().insight
    const read = readIds[NO_HABIT] ?? []
    dispatch(setCarousel(unreadFirst(items, read)))
    dispatch(updateReadIds({ [NO_HABIT]: pruneReadIds(read, carousel, items) }))
  }

const storeHabitsCarousel =
  (carousels: HabitsCarousel): AppThunk =>
  (dispatch, getState) => {
    const { habitsCarousel, readIds } = getState().insight
    const map = <Value>(change: (items: InsightItem[], read: InsightId[], userHabitId: number) => Value) =>
      Object.fromEntries(Object.entries(carousels).map(([id, items]) => [id, change(items, readIds[id] ?? [], +id)]))
    dispatch(setHabitsCarousel(map(unreadFirst)))
    dispatch(updateReadIds(map((items, read, id) => pruneReadIds(read, habitsCarousel[id] ?? [], items))))
  }

export const fetchCarousel = (): AppThunk<Promise<InsightItem[]>> => async dispatch => {
  const items = await getCarouselAPI()
  dispatch(storeCarousel(items))
  return items
}

export const fetchHabitsCarousel = (): AppThunk<Promise<HabitsCarousel>> => async dispatch => {
  const carousels = await getHabitsCarouselAPI<HabitsCarousel>()
  dispatch(storeHabitsCarousel(carousels))
  return carousels
}

/** Moves read items to the end. Call it when the carousels aren't visible, because the cards jump. */
export const sortCarousels = (): AppThunk => (dispatch, getState) => {
  dispatch(storeCarousel(getState().insight.carousel))
  dispatch(storeHabitsCarousel(getState().insight.habitsCarousel))
}

export const addReadIdAction =
  (mark: ReadMark): AppThunk =>
  dispatch => {
    dispatch(addReadIdAC(mark))
    dispatch(insightRead.announce())
  }

export const updateLastOpening = (): AppThunk => dispatch => {
  dispatch(stampLastOpening())
  dispatch(feedOpened.announce())
}
