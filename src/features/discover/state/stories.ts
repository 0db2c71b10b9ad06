/*
 * Loads stories, super stories and bookmarks into the stories slice, and records which stories
 * were opened or watched to the end. Bookmarks go through `fetchBookmark`, which guards against
 * parallel loads, and then `loadBookmarks`, which stores the answer and starts caching the slides.
 */
import type { AppThunk } from '@/app/store/state'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { getHabitsSuperStoriesAPI } from '@/features/habits/state/requests'
import { storyWatched } from './announcements'
import type { StoriesPage, SuperStories } from './records'
import { getBookmarkStoriesAPI, getBookmarkSuperStoriesAPI, getStoriesAPI } from './requests'
import {
  markStoryAsOpened,
  markStoryAsWatched,
  setFirstPageBookmarks,
  setFirstPageSuperBookmarks,
  setLoadingNextPage,
  setLoadingSuperNextPage,
  setNewStories,
  setNextPageBookmarks,
  setNextPageSuperBookmarks,
  setSuperStories,
} from './stories-slice'
import { getSuperStoryIsWatched } from './story-selectors'

export const fetchStories = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(setNewStories(await getStoriesAPI()))
}

export const fetchSuperStories = (): AppThunk<Promise<SuperStories>> => async dispatch => {
  const superStories = await getHabitsSuperStoriesAPI<SuperStories>()
  dispatch(setSuperStories(superStories))
  return superStories
}

/**
 * Loads a page of bookmarked stories or super stories, by default the newest. Only one load of each type runs at a
 * time.
 */
export const fetchBookmark =
  (page?: number, isSuper = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isLoadingNextPage, isLoadingSuperNextPage } = getState().stories
    if (isSuper ? isLoadingSuperNextPage : isLoadingNextPage) return
    const setLoading = isSuper ? setLoadingSuperNextPage : setLoadingNextPage
    dispatch(setLoading(true))
    // The flag is cleared after a failure too, and before the next page is requested below;
    // otherwise that call would return at once.
    const answer = await dispatch(loadBookmarks(page, isSuper)).finally(() => dispatch(setLoading(false)))
    // For example, a newest page 4 with one story also loads page 3. That call has a page number,
    // so it doesn't go on to page 2, however few stories there are.
    const isShort = page === undefined && answer.stories.length < SHORT_PAGE && answer.page > 0
    // Nobody waits for the second page, so that the first one is shown at once.
    if (isShort) dispatch(fetchBookmark(answer.page - 1, isSuper)).catch(() => undefined)
  }

/** A first page with fewer stories doesn't fill the row, so the next one is loaded too. */
const SHORT_PAGE = 5

const loadBookmarks =
  (page: number | undefined, isSuper: boolean): AppThunk<Promise<StoriesPage>> =>
  async dispatch => {
    const answer: StoriesPage = await (isSuper ? getBookmarkSuperStoriesAPI : getBookmarkStoriesAPI)(page)
    // Downloads are started without waiting, so that the slides don't delay the list.
    answer.stories.flatMap(({ files }) => files ?? []).forEach(url => void downloadAndCacheUrl(url))
    const [setFirst, setNext] = isSuper
      ? [setFirstPageSuperBookmarks, setNextPageSuperBookmarks]
      : [setFirstPageBookmarks, setNextPageBookmarks]
    // Only a missing page number replaces the list; page 0 is the end of the list and is appended.
    dispatch((page === undefined ? setFirst : setNext)(answer))
    return answer
  }

export const setWatchedStoriesId =
  (storyId: number): AppThunk =>
  (dispatch, getState) => {
    // Any mark stops this, even one that isn't full, so a repeated opening neither renews the time
    // nor announces anything.
    if (getSuperStoryIsWatched(getState(), { storyId })) return
    dispatch(markStoryAsOpened(storyId))
    dispatch(storyWatched.announce())
  }

export const setFullWatchedStory =
  (storyId: number): AppThunk =>
  (dispatch, getState) => {
    // Turns an opened story into a fully watched one; a mark that is already full keeps its time.
    if (!getSuperStoryIsWatched(getState(), { storyId })?.isFull) dispatch(markStoryAsWatched(storyId))
  }
