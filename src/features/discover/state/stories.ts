import type { AppThunk } from '@/app/store/state'
import { getHabitsSuperStoriesAPI } from '@/features/habits/state/requests'
import { storyWatched } from './announcements'
import type { StoryItem, SuperStories, SuperStoryItem } from './records'
import { deleteBookmarkInsightAPI, getStoriesAPI, postBookmarkInsightAPI } from './requests'
import { markStoryAsOpened, markStoryAsWatched, setNewStories, setSuperStories, updateStoryItem } from './stories-slice'
import { getSuperStoryIsWatched } from './story-selectors'

export const fetchStories = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(setNewStories(await getStoriesAPI()))
}

export const fetchSuperStories = (): AppThunk<Promise<SuperStories>> => async dispatch => {
  const superStories = await getHabitsSuperStoriesAPI<SuperStories>()
  dispatch(setSuperStories(superStories))
  return superStories
}

export const setWatchedStoriesId =
  (storyId: number): AppThunk =>
  (dispatch, getState) => {
    if (getSuperStoryIsWatched(getState(), { storyId })) return
    dispatch(markStoryAsOpened(storyId))
    dispatch(storyWatched.announce())
  }

export const setFullWatchedStory =
  (storyId: number): AppThunk =>
  (dispatch, getState) => {
    if (!getSuperStoryIsWatched(getState(), { storyId })?.isFull) dispatch(markStoryAsWatched(storyId))
  }

/** Shows the change at once and takes it back when the server did not take it. */
export const switchStoryBookmark =
  ({ id, type }: StoryItem | SuperStoryItem, in_bookmarks: boolean): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(updateStoryItem(id, type, { in_bookmarks }))
    try {
      await (in_bookmarks ? postBookmarkInsightAPI : deleteBookmarkInsightAPI)(id, type)
    } catch {
      dispatch(updateStoryItem(id, type, { in_bookmarks: !in_bookmarks }))
    }
  }
