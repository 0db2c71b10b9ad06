import type { AppThunk } from '@/app/store/state'
import { getNeedShowRateUs, setIsReviewDueAC, setNeedShowRateUsAC } from './slice'

/** Asks for the system's own rating dialog. It waits until nobody is in the middle of something. */
export const rateInAppNative = () => setIsReviewDueAC(true)

/** Somebody likes a feature. The system's dialog follows when Today opens next, not right after the question. */
export const setNeedShowFeatureNativeRateUsAction = (): AppThunk => (dispatch, getState) => {
  if (!getNeedShowRateUs(getState())) dispatch(setNeedShowRateUsAC(true))
}

export const showFeatureNativeRateUsAction = (): AppThunk => (dispatch, getState) => {
  if (!getNeedShowRateUs(getState())) return
  dispatch(setNeedShowRateUsAC(false))
  dispatch(rateInAppNative())
}
