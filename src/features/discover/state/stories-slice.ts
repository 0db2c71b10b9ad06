/*
 * Holds the stories, their bookmarks, the super stories and the marks of what was watched. One
 * story can be in several of these collections, so likes and bookmark flags are written to every
 * copy, both after a change and when a page of bookmarks arrives. Marking a story as watched
 * doesn't move it; new stories are put in order when they are set, or by a separate sorting
 * action. The helper functions modify the state they get, so they must run inside the slice's
 * reducers, where Immer turns this into a new state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import type { StoriesPage, StoryItem, SuperStories, SuperStoryItem } from './records'
import { pruneWatchMarks, sortByWatched, type WatchMarks } from './watch-marks'

type Story = StoryItem | SuperStoryItem
export type StoryFields = Pick<Story, 'is_liked' | 'likes_count' | 'in_bookmarks'>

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
  /**
   * By story id, for stories and super stories alike. A mark exists from the first opening on; its
   * `isFull` tells whether the story was watched to the end.
   */
  fullWatched: WatchMarks
  /** By user habit id. */
  superStories: SuperStories
  bookmarkSuperStories: SuperStoryItem[]
}

const initialState: StoriesState = {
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

/** Updates every copy. A story and a super story may have the same id. */
function updateStories(stories: Story[], { id, type }: Pick<Story, 'id' | 'type'>, fields: StoryFields) {
  // Changes the stories in place, so the array may be a temporary one, as from `Object.values`, as
  // long as its elements belong to the state.
  for (const story of stories) if (story.id === id && story.type === type) Object.assign(story, fields)
}

/** Adds a page of bookmarks, and copies their likes and bookmark flags to the other stories. */
function addBookmarks(bookmarks: Story[], added: Story[], others: Story[]) {
  // A page may be loaded twice.
  bookmarks.push(...added.filter(({ id }) => !bookmarks.some(story => story.id === id)))
  for (const story of added) {
    // Only these three fields are copied; a newer title or preview stays with the bookmark. A
    // field that the bookmark lacks is written as undefined.
    const { is_liked, likes_count, in_bookmarks } = story
    updateStories(others, story, { is_liked, likes_count, in_bookmarks })
  }
}

function addPage(state: StoriesState, { stories, page, count }: StoriesPage) {
  addBookmarks(state.bookmarkStories, stories, state.newStories)
  state.pageInfo = { page, count }
}

function addSuperPage(state: StoriesState, { stories, page, count }: StoriesPage) {
  addBookmarks(state.bookmarkSuperStories, stories, Object.values(state.superStories))
  state.superPageInfo = { page, count }
}

function markAsWatched(state: StoriesState, id: number, isFull: boolean) {
  const superStories = [...Object.values(state.superStories), ...state.bookmarkSuperStories]
  // An existing mark decides first, so a story stays marked as super even when it is in neither
  // collection any more. Without that flag, the id is looked up among the super stories.
  const isSuper = state.fullWatched[id]?.isSuper ?? superStories.some(story => story.id === id)
  // Replaces the whole mark, so `isFull` false would undo an earlier true. `setWatchedStoriesId`
  // prevents this by dispatching only when there is no mark. The time is in whole seconds.
  state.fullWatched[id] = { isFull, timeAdded: Math.floor(Date.now() / 1000), ...(isSuper && { isSuper }) }
}

const slice = createSlice({
  name: 'STORIES',
  initialState,
  reducers: {
    SET_LOADING_NEXT_PAGE: (state, { payload }: PayloadAction<boolean>) =>
      mergeChanges(state, { isLoadingNextPage: payload }),
    SET_LOADING_SUPER_NEXT_PAGE: (state, { payload }: PayloadAction<boolean>) =>
      mergeChanges(state, { isLoadingSuperNextPage: payload }),
    SET_OPENING_STORY: (state, { payload }: PayloadAction<boolean>) => mergeChanges(state, { isOpeningStory: payload }),
    SET_SUPERSTORIES: (state, { payload }: PayloadAction<SuperStories>) =>
      mergeChanges(state, { superStories: payload }),
    CLEAR_STORIES_STATE: () => initialState,

    SET_NEW_STORIES(state, { payload }: PayloadAction<StoryItem[]>) {
      // Pruning comes first, because the order depends on the marks that are left: a story whose
      // mark was dropped counts as unwatched and goes to the front.
      const fullWatched = pruneWatchMarks(state.fullWatched, payload)
      return mergeChanges(state, { fullWatched, newStories: sortByWatched(payload, fullWatched) })
    },
    SET_SORTED_STORES_BY_WATCHED(state) {
      state.newStories = sortByWatched(state.newStories, state.fullWatched)
    },
    SET_FULL_WATCHED_STORY: (state, { payload }: PayloadAction<number>) => markAsWatched(state, payload, true),
    SET_WATCHED_STORIES_ID: (state, { payload }: PayloadAction<number>) => markAsWatched(state, payload, false),
    UPDATE_STORY_ITEM(state, { payload }: PayloadAction<Pick<Story, 'id' | 'type'> & { params: StoryFields }>) {
      const { newStories, bookmarkStories, superStories, bookmarkSuperStories } = state
      for (const stories of [newStories, bookmarkStories, Object.values(superStories), bookmarkSuperStories])
        updateStories(stories, payload, payload.params)
    },

    SET_FIRST_PAGE_BOOKMARKS(state, { payload }: PayloadAction<StoriesPage>) {
      // Without emptying the list first, `addBookmarks` would append the page to the old bookmarks
      // and skip those already there.
      state.bookmarkStories = []
      addPage(state, payload)
    },
    SET_NEXT_PAGE_BOOKMARKS: (state, { payload }: PayloadAction<StoriesPage>) => addPage(state, payload),
    SET_FIRST_PAGE_SUPER_BOOKMARKS(state, { payload }: PayloadAction<StoriesPage>) {
      state.bookmarkSuperStories = []
      addSuperPage(state, payload)
    },
    SET_NEXT_PAGE_SUPER_BOOKMARKS: (state, { payload }: PayloadAction<StoriesPage>) => addSuperPage(state, payload),
  },
})
export const storiesReducer = prepareReducer(slice.reducer)
export const {
  SET_NEW_STORIES: setNewStories,
  SET_SUPERSTORIES: setSuperStories,
  SET_WATCHED_STORIES_ID: markStoryAsOpened,
  SET_FULL_WATCHED_STORY: markStoryAsWatched,
  SET_SORTED_STORES_BY_WATCHED: setSortedStoresByWatched,
  SET_FIRST_PAGE_BOOKMARKS: setFirstPageBookmarks,
  SET_NEXT_PAGE_BOOKMARKS: setNextPageBookmarks,
  SET_FIRST_PAGE_SUPER_BOOKMARKS: setFirstPageSuperBookmarks,
  SET_NEXT_PAGE_SUPER_BOOKMARKS: setNextPageSuperBookmarks,
  SET_LOADING_NEXT_PAGE: setLoadingNextPage,
  SET_LOADING_SUPER_NEXT_PAGE: setLoadingSuperNextPage,
  SET_OPENING_STORY: setOpeningStory,
  UPDATE_STORY_ITEM: updateStoryItem,
  CLEAR_STORIES_STATE: clearStoriesState,
} = slice.actions
