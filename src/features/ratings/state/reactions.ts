/*
 * Links events of other features to the rating requests. Loading the module registers the
 * handlers, and they all end in askForRating, which tries the two kinds of request in turn.
 */
import type { AppThunk } from '@/app/store/state'
import { insightRead, storyWatched } from '@/features/discover/state/announcements'
import { habitChecked } from '@/features/habits/state/announcements'
import { reflectionsCounted } from '@/features/journal/state/announcements'
import { statisticsOpened } from '@/features/statistics/state/announcements'
import { openFeatureRateAction } from './feature-rating'
import { openCoreFeatureRateAction } from './rate-us'
import { habitCheckedAC, type RateFeatureType } from './slice'

/** Called when the counter of a feature has changed. */
const askForRating =
  (featureType: RateFeatureType): AppThunk =>
  dispatch => {
    // The two requests have separate triggers and conditions, so one event may lead to both, one
    // or neither.
    dispatch(openFeatureRateAction(featureType))
    dispatch(openCoreFeatureRateAction(featureType))
  }

habitChecked.react(({ isCompleted }) => dispatch => {
  if (!isCompleted) return
  // Count first: the triggers compare the stored number, so a trigger of 3 fires with the third
  // check.
  dispatch(habitCheckedAC())
  dispatch(askForRating('CHECK'))
})
reflectionsCounted.react(() => askForRating('REFLECTION'))
insightRead.react(() => askForRating('CONTENT'))
storyWatched.react(() => askForRating('CONTENT'))
statisticsOpened.react(() => askForRating('STATS'))
