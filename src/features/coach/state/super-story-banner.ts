import type { AppState, AppThunk } from '@/app/store/state'
import { selectReadStatus } from '@/features/discover/state/insight-selectors'
import {
  getSuperStory,
  getSuperStoryIsWatched,
  selectFirstUserHabitIdWithSuperstory,
} from '@/features/discover/state/story-selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { getHiddenSuperstoryBanner, getVisibleLargeMessageWithBanner } from './selectors'
import { setAutoHiddenBanner, setVisibleLargeMessage } from './slice'

/** Only the first habit with a super story has a banner, until the person closes it. */
export function getBannerStory(state: AppState, userHabitId: TodayItem['id']) {
  if (typeof userHabitId !== 'number' || selectFirstUserHabitIdWithSuperstory(state) !== userHabitId) return null
  const story = getSuperStory(state, { userHabitId })
  return story && !getHiddenSuperstoryBanner(state, { superstoryId: story.id, userHabitId }) ? story : null
}

/** Whether the person has pressed the coach to see the message that waits behind the banner. */
export function getIsMessageRequested(state: AppState, userHabitId: number) {
  const superstoryId = getBannerStory(state, userHabitId)?.id
  return superstoryId !== undefined && getVisibleLargeMessageWithBanner(state, { superstoryId, userHabitId })
}

export const requestMessage =
  (userHabitId: number, visible: boolean): AppThunk =>
  (dispatch, getState) => {
    const superstoryId = getBannerStory(getState(), userHabitId)?.id
    if (superstoryId !== undefined) dispatch(setVisibleLargeMessage({ superstoryId, userHabitId, visible }))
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
