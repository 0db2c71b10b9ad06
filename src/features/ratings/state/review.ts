import type { AppThunk } from '@/app/store/state'
import { askForReview } from '@/platform/review/review'
import { getNeedShowRateUs, setNeedShowRateUsAC } from './slice'

/** Somebody liked a feature: the system's own dialog follows when Today opens next. */
export const showFeatureNativeRateUsAction = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getNeedShowRateUs(getState())) return
  dispatch(setNeedShowRateUsAC(false))
  await askForReview()
}
