import type { AppThunk } from '@/app/store/state'
import { setLoadingCompleted } from '@/core/app-status/actions'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { setCheckUnauthorized } from '@/core/backend/fetch-api'
import { isRefusal, isUnauthorized } from '@/core/backend/remote-error'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { initLocalization } from '@/core/settings/slice'
import { sendLoginByDevice } from '@/features/account/state/login'
import { getHasUser } from '@/features/account/state/user-slice'
import { autoHiddenBanner } from '@/features/coach/state/super-story-banner'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { initAppData, updateAppData } from './initial-data'
import { ready } from './readiness'
import { resetAppState } from './reset-app-state'

/** The server has ended the session and could not be asked for a new one. The person's data waits on the device. */
let mustSignInAgain = false

/** Loads the person's data once after the start. It ends in every case, and the loading screen goes on then. */
export const startApplication = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  trackEvent(AC.APP, AE.APP.load_start)
  if (getHasUser(getState())) await dispatch(openSession())
  setCheckUnauthorized(!mustSignInAgain)
  try {
    dispatch(initLocalization())
    dispatch(setLoadingCompleted())
    readyWithoutLoadingScreen()
    dispatch(autoHiddenBanner())
  } catch (error) {
    console.warn('The start did not end as it should', error)
  }
  trackEvent(AC.APP, AE.APP.load_finish)
}

/**
 * Brings an app that is in use up to date: what changes on other devices, or with `isWhole` everything, for a start
 * that had no connection. Never fails.
 */
export const refreshApplication =
  (isWhole = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getState().app.loadingCompleted || !getHasUser(getState())) return
    if (mustSignInAgain) {
      await dispatch(openSession())
      setCheckUnauthorized(!mustSignInAgain)
    } else if (isWhole) await dispatch(initAppData()).catch(() => undefined)
    else await dispatch(updateAppData())
  }

const openSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  mustSignInAgain = false
  if (!getState().user.accessToken) return dispatch(signInAgain())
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
    mustSignInAgain = !isRefusal(error)
    if (mustSignInAgain) return
    dispatch(resetAppState())
    dispatch(goToOnboardingOrSplashAction())
  }
}

/** Who needs no loading screen, or was led past it, still is to hear that the app is ready. */
export function readyWithoutLoadingScreen() {
  const route = navigationService.getCurrentRoute()
  if (route && route.name !== ROUTES.LOADING) ready()
}
