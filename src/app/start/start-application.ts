import type { AppThunk } from '@/app/store/state'
import { setLoadingCompleted } from '@/core/app-status/actions'
import { ready } from '@/core/app-status/readiness'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { setCheckUnauthorized } from '@/core/backend/fetch-api'
import { isRefusal, isUnauthorized } from '@/core/backend/remote-error'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { initLocalization } from '@/core/settings/slice'
import { sendLoginByDevice } from '@/features/account/state/login'
import { endSession } from '@/features/account/state/sign-out'
import { getHasUser } from '@/features/account/state/user-slice'
import { autoHiddenBanner } from '@/features/coach/state/super-story-banner'
import { initAppData, updateAppData } from './initial-data'

/** The server has ended the session and a new one could not be opened yet. The person's data stays on the device. */
let mustSignInAgain = false

/** Loads the person's data once after the start. Never rejects, so that the loading screen always goes on. */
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
 * Reloads data while the app is in use: what other devices may have changed, or with `isWhole` everything, as after a
 * start without a connection. Never rejects.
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
    // Only a refusal by the server ends the session for good; after a lost connection the data is kept.
    mustSignInAgain = !isRefusal(error)
    if (!mustSignInAgain) dispatch(endSession())
  }
}

/** The loading screen reports that the app is ready. If it was skipped, this does so. */
export function readyWithoutLoadingScreen() {
  const route = navigationService.getCurrentRoute()
  if (route && route.name !== ROUTES.LOADING) ready()
}
