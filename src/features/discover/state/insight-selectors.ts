import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { EMPTY_ARR } from '@/core/store/empty'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { NO_HABIT } from '@/features/habits/state/habit-constants'
import { toRun, transformFeed } from './feed-view'
import type { InsightId, InsightItem } from './records'

type OfUserHabit = { userHabitId?: number | null }

const getFeedFromState = (state: AppState) => state.insight.feed
const getFeedBookmarkFromState = (state: AppState) => state.insight.feedBookmark
export const getCarousel = (state: AppState) => state.insight.carousel
export const getCarouselUserHabit = (state: AppState, { userHabitId }: OfUserHabit): InsightItem[] =>
  state.insight.habitsCarousel[userHabitId ?? -1] ?? EMPTY_ARR
const getAllReadIds = (state: AppState) => state.insight.readIds
const getReadIds = (state: AppState, { userHabitId }: OfUserHabit): InsightId[] =>
  getAllReadIds(state)[userHabitId ?? NO_HABIT] ?? EMPTY_ARR

export const selectReadStatus = (state: AppState, { itemId, ...of }: OfUserHabit & { itemId: InsightId }) =>
  getReadIds(state, of).includes(itemId)

/** An item that was read for two habits counts once. */
export const selectCountOfReadingInsights = createSelector(
  [getAllReadIds],
  readIds => new Set(Object.values(readIds).flat()).size,
)

export const selectFeed = createSelector([getFeedFromState], transformFeed)
export const selectFeedBookmark = createSelector([getFeedBookmarkFromState], transformFeed)
export const selectCarouselFeed = createSelector([getCarousel], toRun)
export const selectCarouselUserHabit = createSelectorByKey(
  (_: AppState, { userHabitId }: OfUserHabit) => userHabitId ?? -1,
  getCarouselUserHabit,
  toRun,
)
