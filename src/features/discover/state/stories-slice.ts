import type { AppAction } from '@/app/store/state'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { StoriesPage, StoryItem, SuperStories, SuperStoryItem } from './records'
import { copyMarks, updateStories, type StoryFields } from './story-updates'
import { pruneWatchMarks, sortByWatched, type StoryWatchMark, type WatchMarks } from './watch-marks'

type StoryType = (StoryItem | SuperStoryItem)['type']

type PageInfo = { page?: number; count?: number }

export type StoriesState = {
  /** Unwatched ones first. */
  newStories: StoryItem[]
  bookmarkStories: StoryItem[]
  /** The last loaded page. Page numbers count down to 0. */
  pageInfo: PageInfo
  superPageInfo: PageInfo
  isLoadingNextPage: boolean
  isLoadingSuperNextPage: boolean
  /** A story is loading; no other one can be opened meanwhile. */
  isOpeningStory: boolean
  fullWatched: WatchMarks
  /** By user habit id. */
  superStories: SuperStories
  bookmarkSuperStories: SuperStoryItem[]
}

const initialStoriesState: StoriesState = {
  newStories: [],
  bookmarkStories: [],
  pageInfo: {},
  superPageInfo: {},
  isLoadingNextPage: false,
  isLoadingSuperNextPage: false,
  isOpeningStory: false,
  fullWatched: {},
  superStories: {},
  bookmarkSuperStories: [],
}

const STORIES_ACTION_TYPES = {
  SET_NEW_STORIES: 'STORIES/SET_NEW_STORIES',
  SET_FULL_WATCHED_STORY: 'STORIES/SET_FULL_WATCHED_STORY',
  SET_WATCHED_STORIES_ID: 'STORIES/SET_WATCHED_STORIES_ID',
  SET_SORTED_STORES_BY_WATCHED: 'STORIES/SET_SORTED_STORES_BY_WATCHED',
  SET_FIRST_PAGE_BOOKMARKS: 'STORIES/SET_FIRST_PAGE_BOOKMARKS',
  SET_NEXT_PAGE_BOOKMARKS: 'STORIES/SET_NEXT_PAGE_BOOKMARKS',
  SET_FIRST_PAGE_SUPER_BOOKMARKS: 'STORIES/SET_FIRST_PAGE_SUPER_BOOKMARKS',
  SET_NEXT_PAGE_SUPER_BOOKMARKS: 'STORIES/SET_NEXT_PAGE_SUPER_BOOKMARKS',
  SET_LOADING_NEXT_PAGE: 'STORIES/SET_LOADING_NEXT_PAGE',
  SET_LOADING_SUPER_NEXT_PAGE: 'STORIES/SET_LOADING_SUPER_NEXT_PAGE',
  SET_OPENING_STORY: 'STORIES/SET_OPENING_STORY',
  UPDATE_STORY_ITEM: 'STORIES/UPDATE_STORY_ITEM',
  CLEAR_STORIES_STATE: 'STORIES/CLEAR_STORIES_STATE',
  SET_SUPERSTORIES: 'STORIES/SET_SUPERSTORIES',
} as const

const T = STORIES_ACTION_TYPES

export function storiesReducer(state = initialStoriesState, { type, payload }: AppAction): StoriesState {
  switch (type) {
    case T.SET_NEW_STORIES: {
      const fullWatched = pruneWatchMarks(state.fullWatched, payload as StoryItem[])
      const newStories = sortByWatched(payload as StoryItem[], fullWatched)
      return keepUnchanged(state, { ...state, fullWatched, newStories })
    }
    case T.SET_FULL_WATCHED_STORY:
      return markAsWatched(state, payload as number, true)
    case T.SET_WATCHED_STORIES_ID:
      return markAsWatched(state, payload as number, false)
    case T.SET_SORTED_STORES_BY_WATCHED:
      return { ...state, newStories: sortByWatched(state.newStories, state.fullWatched) }
    case T.SET_FIRST_PAGE_BOOKMARKS:
      return storePage({ ...state, bookmarkStories: [] }, payload as StoriesPage<StoryItem>)
    case T.SET_NEXT_PAGE_BOOKMARKS:
      return storePage(state, payload as StoriesPage<StoryItem>)
    case T.SET_FIRST_PAGE_SUPER_BOOKMARKS:
      return storeSuperPage({ ...state, bookmarkSuperStories: [] }, payload as StoriesPage<SuperStoryItem>)
    case T.SET_NEXT_PAGE_SUPER_BOOKMARKS:
      return storeSuperPage(state, payload as StoriesPage<SuperStoryItem>)
    case T.SET_LOADING_NEXT_PAGE:
      return { ...state, isLoadingNextPage: payload as boolean }
    case T.SET_LOADING_SUPER_NEXT_PAGE:
      return { ...state, isLoadingSuperNextPage: payload as boolean }
    case T.SET_OPENING_STORY:
      return { ...state, isOpeningStory: payload as boolean }
    case T.UPDATE_STORY_ITEM: {
      const { params, ...story } = payload as { id: number; type: StoryType; params: StoryFields }
      return {
        ...state,
        newStories: updateStories(state.newStories, story, params),
        bookmarkStories: updateStories(state.bookmarkStories, story, params),
        superStories: updateStories(state.superStories, story, params),
        bookmarkSuperStories: updateStories(state.bookmarkSuperStories, story, params),
      }
    }
    case T.CLEAR_STORIES_STATE:
      return initialStoriesState
    case T.SET_SUPERSTORIES:
      return keepUnchanged(state, { ...state, superStories: payload as SuperStories })
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

function markAsWatched(state: StoriesState, id: number, isFull: boolean): StoriesState {
  const superStories = [...Object.values(state.superStories), ...state.bookmarkSuperStories]
  const isSuper = state.fullWatched[id]?.isSuper ?? superStories.some(story => story.id === id)
  const mark: StoryWatchMark = { isFull, timeAdded: Math.floor(Date.now() / 1000), ...(isSuper && { isSuper }) }
  return { ...state, fullWatched: { ...state.fullWatched, [id]: mark } }
}

/** Skips stories that are there already, because a page may be loaded twice. */
const append = <Story extends { id: number }>(held: Story[], stories: Story[]) => [
  ...held,
  ...stories.filter(({ id }) => !held.some(story => story.id === id)),
]

const storePage = (state: StoriesState, { stories, page, count }: StoriesPage<StoryItem>): StoriesState => ({
  ...state,
  bookmarkStories: append(state.bookmarkStories, stories),
  newStories: copyMarks(state.newStories, stories),
  pageInfo: { page, count },
})

const storeSuperPage = (state: StoriesState, { stories, page, count }: StoriesPage<SuperStoryItem>): StoriesState => ({
  ...state,
  bookmarkSuperStories: append(state.bookmarkSuperStories, stories),
  superStories: copyMarks(state.superStories, stories),
  superPageInfo: { page, count },
})

export const setNewStories = (payload: StoryItem[]) => ({ type: T.SET_NEW_STORIES, payload })
export const setSuperStories = (payload: SuperStories) => ({ type: T.SET_SUPERSTORIES, payload })
export const markStoryAsOpened = (payload: number) => ({ type: T.SET_WATCHED_STORIES_ID, payload })
export const markStoryAsWatched = (payload: number) => ({ type: T.SET_FULL_WATCHED_STORY, payload })
export const setSortedStoresByWatched = () => ({ type: T.SET_SORTED_STORES_BY_WATCHED })
export const setFirstPageBookmarks = (payload: StoriesPage) => ({ type: T.SET_FIRST_PAGE_BOOKMARKS, payload })
export const setNextPageBookmarks = (payload: StoriesPage) => ({ type: T.SET_NEXT_PAGE_BOOKMARKS, payload })
export const setFirstPageSuperBookmarks = (payload: StoriesPage) => ({
  type: T.SET_FIRST_PAGE_SUPER_BOOKMARKS,
  payload,
})
export const setNextPageSuperBookmarks = (payload: StoriesPage) => ({ type: T.SET_NEXT_PAGE_SUPER_BOOKMARKS, payload })
export const setLoadingNextPage = (payload: boolean) => ({ type: T.SET_LOADING_NEXT_PAGE, payload })
export const setLoadingSuperNextPage = (payload: boolean) => ({ type: T.SET_LOADING_SUPER_NEXT_PAGE, payload })
export const setOpeningStory = (payload: boolean) => ({ type: T.SET_OPENING_STORY, payload })
export const updateStoryItem = (id: number, type: StoryType, params: StoryFields) => ({
  type: T.UPDATE_STORY_ITEM,
  payload: { id, type, params },
})
export const clearStoriesState = () => ({ type: T.CLEAR_STORIES_STATE })
