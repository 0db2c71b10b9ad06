import type { AppThunk } from '@/app/store/state'
import { setLoadingCompleted } from '@/core/app-status/actions'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { setCheckUnauthorized } from '@/core/backend/fetch-api'
import { isUnauthorized, RemoteError } from '@/core/backend/remote-error'
import { initLocalization } from '@/core/settings/slice'
import { sendLoginByDevice } from '@/features/account/state/login'
import { autoHiddenBanner } from '@/features/coach/state/super-story-banner'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { initAppData } from './initial-data'
import { resetAppState } from './reset-app-state'

/** Loads the person's data once after the start. It ends in every case, and the loading screen goes on then. */
export const startApplication = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  trackEvent(AC.APP, AE.APP.load_start)
  try {
    if (getState().user.accessToken) await dispatch(loadOrSignInAgain())
  } finally {
    try {
      setCheckUnauthorized(true)
      dispatch(initLocalization())
      dispatch(setLoadingCompleted())
      dispatch(autoHiddenBanner())
    } finally {
      trackEvent(AC.APP, AE.APP.load_finish)
    }
  }
}

const loadOrSignInAgain = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(initAppData())
  } catch (error) {
    if (!isUnauthorized(error)) return
    trackEvent(AC.APP, AE.APP.init_app_data_error, { error })
    await dispatch(signInAgain())
  }
}

const signInAgain = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(sendLoginByDevice())
    await dispatch(initAppData())
  } catch (error) {
    trackEvent(AC.APP, AE.APP.reauth_error, { error })
    // A connection that dropped for a second is no reason to throw the person's data away.
    if (!(error instanceof RemoteError && error.status)) return
    dispatch(resetAppState())
    dispatch(goToOnboardingOrSplashAction())
  }
}
