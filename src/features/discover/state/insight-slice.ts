import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { NO_HABIT } from '@/features/habits/state/habit-constants'
import { isGroup } from './feed-view'
import type { FeedPage, HabitsCarousel, InsightId, InsightItem, PageMap } from './records'

/** By user habit id; "custom" for content without a habit. */
type ReadIds = Record<string, InsightId[]>

export type InsightState = {
  feed: PageMap
  feedBookmark: PageMap
  readIds: ReadIds
  /** A page that the person has requested is loading. */
  isLoadNextPageFeed: boolean
  countPages: number | null
  countPagesBookmark: number | null
  /** When the person last opened the feed. Includes seconds, because the feed may change within the same minute. */
  lastOpening: string | null
  /** As the server sent it. */
  lastFeedUpdate: string | null
  carousel: InsightItem[]
  habitsCarousel: HabitsCarousel
  /** The item in the viewer. It may have left all lists since it was opened. */
  openItem: InsightItem | null
  swipeTutorialShown: boolean
}

const initialState: InsightState = {
  feed: {},
  feedBookmark: {},
  readIds: {},
  isLoadNextPageFeed: false,
  countPages: null,
  countPagesBookmark: null,
  lastOpening: null,
  lastFeedUpdate: null,
  carousel: [],
  habitsCarousel: {},
  openItem: null,
  swipeTutorialShown: false,
}

type ItemKey = Pick<InsightItem, 'id' | 'type'>
type ItemFields = Partial<InsightItem>
type ItemUpdate = ItemKey & { params: ItemFields }
type StoredPage = FeedPage & { isOnlyBookmark: boolean; clear: boolean }
export type ReadMark = { id: InsightId; userHabitId?: number | null }

/** Updates the first copy, starting at page 0. */
function updateInPages(pages: PageMap, { id, type }: ItemKey, fields: ItemFields) {
  const items = Object.values(pages).flatMap(page => page.flatMap(entry => (isGroup(entry) ? entry.items : entry)))
  const item = items.find(each => each.id === id && each.type === type)
  if (item) Object.assign(item, fields)
}

/** Updates every copy in the carousels, and the open item. */
function updateInCarousels(state: InsightState, { id, type }: ItemKey, fields: ItemFields) {
  const { carousel, habitsCarousel, openItem } = state
  for (const item of [...carousel, ...Object.values(habitsCarousel).flat(), openItem])
    if (item?.id === id && item.type === type) Object.assign(item, fields)
}

const slice = createSlice({
  name: 'INSIGHT',
  initialState,
  reducers: {
    SET_LOAD_FEED: (state, { payload }: PayloadAction<boolean>) => mergeChanges(state, { isLoadNextPageFeed: payload }),
    SET_LAST_FEED_UPDATE: (state, { payload }: PayloadAction<string | null>) =>
      mergeChanges(state, { lastFeedUpdate: payload }),
    SET_CAROUSEL: (state, { payload }: PayloadAction<InsightItem[]>) => mergeChanges(state, { carousel: payload }),
    SET_HABITS_CAROUSEL: (state, { payload }: PayloadAction<HabitsCarousel>) =>
      mergeChanges(state, { habitsCarousel: payload }),
    SET_OPEN_ITEM: (state, { payload }: PayloadAction<InsightItem>) => mergeChanges(state, { openItem: payload }),
    SET_SWIPE_TUTORIAL_SHOWN: state => mergeChanges(state, { swipeTutorialShown: true }),
    UPDATE_LAST_OPENING: state => mergeChanges(state, { lastOpening: formatDate(new Date(), DATE_TIME_FULL_FORMAT) }),
    UPDATE_READ_IDS: (state, { payload }: PayloadAction<ReadIds>) =>
      mergeChanges(state, { readIds: { ...state.readIds, ...payload } }),
    CLEAR_FEED: state => mergeChanges(state, { feed: {}, countPages: null }),

    SET_FEED_PAGE(state, { payload }: PayloadAction<StoredPage>) {
      const { feed, page, count, isOnlyBookmark, clear } = payload
      if (!isOnlyBookmark) {
        const others = clear ? {} : original(state)!.feed
        return mergeChanges(state, { feed: { ...others, [page]: feed }, countPages: count })
      }
      if (clear) state.feedBookmark = {}
      state.feedBookmark[page] = feed
      state.countPagesBookmark = count
      // Bookmarks were just loaded, so their likes and bookmark flags are copied to the other lists.
      for (const entry of feed) {
        if (isGroup(entry)) continue
        updateInPages(state.feed, entry, entry)
        updateInCarousels(state, entry, entry)
      }
    },
    UPDATE_FEED_ITEM({ feed, feedBookmark }, { payload: { params, ...key } }: PayloadAction<ItemUpdate>) {
      updateInPages(feed, key, params)
      updateInPages(feedBookmark, key, params)
    },
    UPDATE_CAROUSEL_ITEM(state, { payload: { params, ...key } }: PayloadAction<ItemUpdate>) {
      updateInCarousels(state, key, params)
    },
    SET_READ_ID({ readIds }, { payload: { id, userHabitId } }: PayloadAction<ReadMark>) {
      const ids = (readIds[userHabitId ?? NO_HABIT] ??= [])
      if (!ids.includes(id)) ids.push(id)
    },
  },
})
export const insightReducer = prepareReducer(slice.reducer)
export const {
  SET_LOAD_FEED: setLoadFeed,
  UPDATE_FEED_ITEM: updateFeedItem,
  UPDATE_CAROUSEL_ITEM: updateCarouselItem,
  SET_FEED_PAGE: setFeedPage,
  SET_READ_ID: addReadIdAC,
  UPDATE_READ_IDS: updateReadIds,
  UPDATE_LAST_OPENING: stampLastOpening,
  SET_LAST_FEED_UPDATE: setLastFeedUpdate,
  SET_CAROUSEL: setCarousel,
  CLEAR_FEED: clearFeed,
  SET_HABITS_CAROUSEL: setHabitsCarousel,
  SET_OPEN_ITEM: setOpenItem,
  SET_SWIPE_TUTORIAL_SHOWN: setSwipeTutorialShown,
} = slice.actions
