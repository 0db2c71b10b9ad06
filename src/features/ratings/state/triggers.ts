/*
 * Decides from the store whether a rating request is due, without changing anything. Two selectors
 * compare a feature's counter with its remote trigger; the third depends on a switch and the first
 * session. The thunks that open the requests call them and set the flags read here.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import {
  getFeatureEstimationTriggers,
  getIsShowTodayRateUs,
  getRateCoreFeaturesTriggers,
} from '@/core/remote-config/selectors'
import { selectCountOfReadingInsights } from '@/features/discover/state/insight-selectors'
import { selectCountOfWatchedStories } from '@/features/discover/state/story-selectors'
import { getCountOfReflection } from '@/features/journal/state/slice'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { getCountOfOpeningStatsScreen } from '@/features/statistics/state/selectors'
import {
  getCountCheckedHabits,
  getWasShownRateCoreFeature,
  getWasShownTodayRateUs,
  type RateFeatureType,
} from './slice'

type OfFeature = { featureType: RateFeatureType }

/**
 * Insights and stories share one trigger: two insights and one story count as 3.
 */
const selectCountOfReadingContent = createSelector(
  [selectCountOfReadingInsights, selectCountOfWatchedStories],
  (insights, stories) => insights + stories,
)

/** How often each feature was used. */
const COUNTERS: Record<RateFeatureType, (state: AppState) => number> = {
  CHECK: getCountCheckedHabits,
  REFLECTION: getCountOfReflection,
  CONTENT: selectCountOfReadingContent,
  STATS: getCountOfOpeningStatsScreen,
}

/** Without a trigger, or with 0, the question is never shown. */
const isReached = (state: AppState, trigger: number | undefined, featureType: RateFeatureType) =>
  Boolean(trigger) && trigger === COUNTERS[featureType](state)

/**
 * Equality replaces a flag: with a trigger of 5 this is true at 5 and false again at 6. It must
 * therefore be asked after each change of the counter.
 */
export const selectIsShowRateFeature = (state: AppState, { featureType }: OfFeature) =>
  isReached(state, getFeatureEstimationTriggers(state)[featureType], featureType)

/**
 * The flag is shared by the four features, so the first to reach its trigger uses up the request
 * for the others.
 */
export const selectIsShowRateCoreFeature = (state: AppState, { featureType }: OfFeature) =>
  !getWasShownRateCoreFeature(state) && isReached(state, getRateCoreFeaturesTriggers(state)[featureType], featureType)

export const selectIsShowTodayRateUs = (state: AppState) =>
  getIsShowTodayRateUs(state) && getIsFinishedFirstSession(state) && !getWasShownTodayRateUs(state)
