import type { AppState, AppThunk } from '@/app/store/state'
import { selectReadStatus } from '@/features/discover/state/insight-selectors'
import {
  getSuperStory,
  getSuperStoryIsWatched,
  selectFirstUserHabitIdWithSuperstory,
} from '@/features/discover/state/story-selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { getHiddenSuperstoryBanner } from './selectors'
import { setAutoHiddenBanner } from './slice'

/** Only the first habit with a super story has a banner, until the person closes it. */
export function getBannerStory(state: AppState, userHabitId: TodayItem['id']) {
  if (typeof userHabitId !== 'number' || selectFirstUserHabitIdWithSuperstory(state) !== userHabitId) return null
  const story = getSuperStory(state, { userHabitId })
  return story && !getHiddenSuperstoryBanner(state, { superstoryId: story.id, userHabitId }) ? story : null
}

/** Only runs when the app starts, so that the banner of a finished story stays until the next start. */
export const autoHiddenBanner = (): AppThunk => (dispatch, getState) => {
  const state = getState()
  const userHabitId = selectFirstUserHabitIdWithSuperstory(state)
  const story = getSuperStory(state, { userHabitId })
  if (userHabitId === null || !story) return
  const banner = { superstoryId: story.id, userHabitId }
  const isWatched = getSuperStoryIsWatched(state, { storyId: story.id })?.isFull
  const isRead = selectReadStatus(state, { itemId: story.id, userHabitId })
  if (isWatched && isRead && !getHiddenSuperstoryBanner(state, banner)) {
    dispatch(setAutoHiddenBanner({ ...banner, autoHidden: true }))
  }
}
