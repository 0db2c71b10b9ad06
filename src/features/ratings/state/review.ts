import type { AppThunk } from '@/app/store/state'
import { getNeedShowRateUs, setIsReviewDueAC, setNeedShowRateUsAC } from './slice'

/** Requests the system's review dialog. It opens on the next screen where it doesn't interrupt. */
export const rateInAppNative = () => setIsReviewDueAC(true)

/** After a good rating of a feature, the system's review dialog opens when Today is mounted next. */
export const setNeedShowFeatureNativeRateUsAction = () => setNeedShowRateUsAC(true)

export const showFeatureNativeRateUsAction = (): AppThunk => (dispatch, getState) => {
  if (!getNeedShowRateUs(getState())) return
  dispatch(setNeedShowRateUsAC(false))
  dispatch(rateInAppNative())
}
