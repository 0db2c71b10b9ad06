/*
 * Opens and closes the request for stars by writing a title and a feature type to the store. The
 * type doubles as the sign that a request is open.
 */
import type { AppThunk } from '@/app/store/state'
import { t } from '@/core/texts'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { IS_IOS } from '@/platform/device/os'
import { getFeatureRateUsType, setRateFeatureTitleAC, setRateFeatureTypeAC, type RateFeatureType } from './slice'
import { selectIsShowRateFeature } from './triggers'

/** Asks to rate a feature after it was used often enough. Only on iOS. */
export const openFeatureRateAction =
  (featureType: RateFeatureType): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    // A type that is still set blocks a second feature from replacing the open request.
    if (!IS_IOS || !getIsFinishedFirstSession(state) || getFeatureRateUsType(state)) return
    if (!selectIsShowRateFeature(state, { featureType })) return
    // The title goes first, so the type never appears with the previous title.
    dispatch(setRateFeatureTitleAC(t(`FEATURE_RATE.TITLES.${featureType}`)))
    dispatch(setRateFeatureTypeAC(featureType))
  }

export const closeFeatureRateAction = (): AppThunk => dispatch => {
  dispatch(setRateFeatureTitleAC(''))
  dispatch(setRateFeatureTypeAC(null))
}
