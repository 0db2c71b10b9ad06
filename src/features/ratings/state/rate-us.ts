import type { AppThunk } from '@/app/store/state'
import { getSessionNumber } from '@/core/analytics/facade'
import { ROUTES } from '@/core/navigation/routes'
import { getOpenModalSessionPeriod, getShowCustomRateUsDialog } from '@/core/remote-config/selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { rateInAppNative } from './review'
import {
  getDidShowCustomOnToday,
  MAX_COUNT_RATE_US_SHOW,
  setCountOpenModalAC,
  setCurrentSessionProcessedAC,
  setDidShowCustomRateUsOnTodayAC,
  setIsOpenedRateUsModalAC,
  setWasShownRateCoreFeatureAC,
  setWasShownTodayRateUsAC,
  type RateFeatureType,
} from './slice'
import { selectIsShowRateCoreFeature, selectIsShowTodayRateUs } from './triggers'

type Options = {
  /** The route on which the dialog opens. */
  from?: string | null
  /** Opens the dialog regardless of the frequency rules. */
  ignoreRules?: boolean
}

/**
 * Opens the rating dialog after a check-off, at most once every few sessions. Whether the current session asks is
 * decided at the first even number of checks.
 */
export const openRateUsModalAction =
  ({ from = null, ignoreRules = false }: Options = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    if (!getIsFinishedFirstSession(state)) return
    if (ignoreRules) return void dispatch(setIsOpenedRateUsModalAC({ isOpen: true, from }))

    const { countCheckedHabits, currentSessionProcessed, countOpenModal } = state.rateUs
    if (countCheckedHabits % 2 !== 0 || currentSessionProcessed) return
    dispatch(setCurrentSessionProcessedAC())
    if (countOpenModal >= MAX_COUNT_RATE_US_SHOW || !isSessionToAsk(getOpenModalSessionPeriod(state))) return
    dispatch(setCountOpenModalAC())
    dispatch(getShowCustomRateUsDialog(state) ? setIsOpenedRateUsModalAC({ isOpen: true, from }) : rateInAppNative())
  }

/** Every third session, for example, but never the first one. */
function isSessionToAsk(period: number) {
  const session = getSessionNumber() ?? 0
  return session !== 0 && session % period === 0
}

/** Asks once, when the guided first session has ended. */
export const openTodayRateUsAction = (): AppThunk => (dispatch, getState) => {
  const state = getState()
  if (!selectIsShowTodayRateUs(state)) return
  dispatch(setWasShownTodayRateUsAC())
  dispatch(setDidShowCustomRateUsOnTodayAC())
  if (getDidShowCustomOnToday(state) || !getShowCustomRateUsDialog(state)) dispatch(rateInAppNative())
  else dispatch(openRateUsModalAction({ from: ROUTES.TODAY, ignoreRules: true }))
}

/** Asks only once ever, when the first feature was used often enough. */
export const openCoreFeatureRateAction =
  (featureType: RateFeatureType): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    if (!selectIsShowRateCoreFeature(state, { featureType })) return
    const isOwnDialog = getShowCustomRateUsDialog(state)
    // The app's own dialog isn't shown during the first session, so the only request would be lost.
    if (isOwnDialog && !getIsFinishedFirstSession(state)) return
    dispatch(setWasShownRateCoreFeatureAC())
    dispatch(isOwnDialog ? openRateUsModalAction({ ignoreRules: true }) : rateInAppNative())
  }
