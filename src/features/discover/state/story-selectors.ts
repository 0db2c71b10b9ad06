import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getEnabledSuperstoryBanner } from '@/core/remote-config/selectors'
import { selectUserHabitsWithDataHabits } from '@/features/habits/state/selectors'

const getSuperStories = (state: AppState) => state.stories.superStories
export const getSuperStory = (state: AppState, { userHabitId }: { userHabitId: number | null }) =>
  userHabitId === null ? null : (getSuperStories(state)[userHabitId] ?? null)
export const getFullWatchedStories = (state: AppState) => state.stories.fullWatched
/** The watched mark, which also contains whether the story was watched to the end. */
export const getSuperStoryIsWatched = (state: AppState, { storyId }: { storyId: number }) =>
  getFullWatchedStories(state)[storyId] ?? null

/** The habit whose super story is shown in the banner. */
export const selectFirstUserHabitIdWithSuperstory = createSelector(
  [selectUserHabitsWithDataHabits, getSuperStories, getEnabledSuperstoryBanner],
  (habits, superStories, isEnabled) => (isEnabled && habits.find(({ id }) => superStories[id])?.id) || null,
)

export const selectCountOfWatchedStories = createSelector([getFullWatchedStories], marks => Object.keys(marks).length)
