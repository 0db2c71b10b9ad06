import type { AppAction } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { NO_HABIT } from '@/features/habits/state/habit-constants'
import { updateInList, updateInLists, updateInPages, type ItemFields, type ItemKey } from './item-updates'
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

const initialInsightState: InsightState = {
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

const INSIGHT_ACTION_TYPES = {
  SET_LOAD_FEED: 'INSIGHT/SET_LOAD_FEED',
  UPDATE_FEED_ITEM: 'INSIGHT/UPDATE_FEED_ITEM',
  UPDATE_CAROUSEL_ITEM: 'INSIGHT/UPDATE_CAROUSEL_ITEM',
  SET_FEED_PAGE: 'INSIGHT/SET_FEED_PAGE',
  SET_READ_ID: 'INSIGHT/SET_READ_ID',
  UPDATE_READ_IDS: 'INSIGHT/UPDATE_READ_IDS',
  UPDATE_LAST_OPENING: 'INSIGHT/UPDATE_LAST_OPENING',
  SET_LAST_FEED_UPDATE: 'INSIGHT/SET_LAST_FEED_UPDATE',
  SET_CAROUSEL: 'INSIGHT/SET_CAROUSEL',
  CLEAR_FEED: 'INSIGHT/CLEAR_FEED',
  SET_HABITS_CAROUSEL: 'INSIGHT/SET_HABITS_CAROUSEL',
  SET_OPEN_ITEM: 'INSIGHT/SET_OPEN_ITEM',
  SET_SWIPE_TUTORIAL_SHOWN: 'INSIGHT/SET_SWIPE_TUTORIAL_SHOWN',
} as const

const T = INSIGHT_ACTION_TYPES

type ItemUpdate = ItemKey & { params: ItemFields }
type StoredPage = FeedPage & { isOnlyBookmark: boolean; clear: boolean }
export type ReadMark = { id: InsightId; userHabitId?: number | null }

/** Returns the same state if the values haven't changed. */
const set = (state: InsightState, fields: Partial<InsightState>) => keepUnchanged(state, { ...state, ...fields })

export function insightReducer(state = initialInsightState, { type, payload }: AppAction): InsightState {
  switch (type) {
    case T.SET_LOAD_FEED:
      return { ...state, isLoadNextPageFeed: payload as boolean }
    case T.UPDATE_FEED_ITEM: {
      const { params, ...key } = payload as ItemUpdate
      const [feed, feedBookmark] = [state.feed, state.feedBookmark].map(pages => updateInPages(pages, key, params))
      return { ...state, feed, feedBookmark }
    }
    case T.UPDATE_CAROUSEL_ITEM: {
      const { params, ...key } = payload as ItemUpdate
      return updateCarousels(state, key, params)
    }
    case T.SET_FEED_PAGE:
      return storePage(state, payload as StoredPage)
    case T.SET_READ_ID:
      return markAsRead(state, payload as ReadMark)
    case T.UPDATE_READ_IDS:
      return set(state, { readIds: { ...state.readIds, ...(payload as ReadIds) } })
    case T.UPDATE_LAST_OPENING:
      return set(state, { lastOpening: formatDate(new Date(), DATE_TIME_FULL_FORMAT) })
    case T.SET_LAST_FEED_UPDATE:
      return set(state, { lastFeedUpdate: payload as string | null })
    case T.SET_CAROUSEL:
      return set(state, { carousel: payload as InsightItem[] })
    case T.CLEAR_FEED:
      return { ...state, feed: {}, countPages: null }
    case T.SET_HABITS_CAROUSEL:
      return set(state, { habitsCarousel: payload as HabitsCarousel })
    case T.SET_OPEN_ITEM:
      return set(state, { openItem: payload as InsightItem })
    case T.SET_SWIPE_TUTORIAL_SHOWN:
      return { ...state, swipeTutorialShown: true }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

const updateCarousels = (state: InsightState, key: ItemKey, fields: ItemFields): InsightState => ({
  ...state,
  carousel: updateInList(state.carousel, key, fields),
  habitsCarousel: updateInLists(state.habitsCarousel, key, fields),
  openItem: state.openItem && updateInList([state.openItem], key, fields)[0],
})

function storePage(state: InsightState, { feed, page, count, isOnlyBookmark, clear }: StoredPage): InsightState {
  if (!isOnlyBookmark) {
    return set(state, { feed: { ...(clear ? {} : state.feed), [page]: feed }, countPages: count })
  }
  const feedBookmark = { ...(clear ? {} : state.feedBookmark), [page]: feed }
  // Bookmarks were just loaded, so their likes and bookmark flags are copied to the other lists.
  return feed.reduce<InsightState>(
    (newest, entry) => {
      if (entry.type === 'carousel') return newest
      return { ...updateCarousels(newest, entry, entry), feed: updateInPages(newest.feed, entry, entry) }
    },
    { ...state, feedBookmark, countPagesBookmark: count },
  )
}

function markAsRead(state: InsightState, { id, userHabitId }: ReadMark): InsightState {
  const key = userHabitId ?? NO_HABIT
  const ids = state.readIds[key] ?? []
  return ids.includes(id) ? state : { ...state, readIds: { ...state.readIds, [key]: [...ids, id] } }
}

export const setLoadFeed = (payload: boolean) => ({ type: T.SET_LOAD_FEED, payload })
export const updateFeedItem = (id: InsightId, type: string, params: ItemFields) => ({
  type: T.UPDATE_FEED_ITEM,
  payload: { id, type, params },
})
export const updateCarouselItem = (id: InsightId, type: string, params: ItemFields) => ({
  type: T.UPDATE_CAROUSEL_ITEM,
  payload: { id, type, params },
})
export const setFeedPage = (payload: StoredPage) => ({ type: T.SET_FEED_PAGE, payload })
export const addReadIdAC = (payload: ReadMark) => ({ type: T.SET_READ_ID, payload })
export const updateReadIds = (payload: ReadIds) => ({ type: T.UPDATE_READ_IDS, payload })
export const stampLastOpening = () => ({ type: T.UPDATE_LAST_OPENING })
export const setLastFeedUpdate = (payload: string | null) => ({ type: T.SET_LAST_FEED_UPDATE, payload })
export const setCarousel = (payload: InsightItem[]) => ({ type: T.SET_CAROUSEL, payload })
export const setHabitsCarousel = (payload: HabitsCarousel) => ({ type: T.SET_HABITS_CAROUSEL, payload })
export const setOpenItem = (payload: InsightItem) => ({ type: T.SET_OPEN_ITEM, payload })
export const clearFeed = () => ({ type: T.CLEAR_FEED })
export const setSwipeTutorialShown = () => ({ type: T.SET_SWIPE_TUTORIAL_SHOWN })
