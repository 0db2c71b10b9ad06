import type { AppDispatch, AppState } from '@/app/store/state'
import { migrationAction } from '@/app/store/migrations'
import { AC, AE } from '@/core/analytics/names'
import { requestAtt, startAnalytics } from '@/core/analytics/start'
import { trackEvent } from '@/core/analytics/track-event'
import { getUUID } from '@/core/analytics/web-user'
import { isUnauthorized } from '@/core/backend/remote-error'
import { today } from '@/core/dates/date'
import { initRemoteConfig } from '@/core/remote-config/start'
import { sendLoginByWebOrDevice } from '@/features/account/state/login'
import { getHasUser } from '@/features/account/state/user-slice'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { getDay } from '@/features/courses/state/slice'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'
import { whenCalm } from '@/platform/app-life/idle'
import { ID_OUTLIVES_DATA } from '@/platform/device/device-id'
import { resetAppState } from './reset-app-state'
import { startApplication } from './start-application'

type Store = { dispatch: AppDispatch; getState: () => AppState }

/**
 * What must be known before the first screen: consent, trackers, the state's present form, remote parameters.
 * Whatever fails, the app opens.
 */
export async function prepareStart({ dispatch }: Store) {
  const steps = [requestAtt, startAnalytics, () => dispatch(migrationAction()), () => dispatch(initRemoteConfig())]
  for (const step of steps) {
    try {
      await step()
    } catch (error) {
      console.warn('A step of the start failed', error)
    }
  }
  trackEvent(AC.APP, AE.APP.analytics_ready)
}

/** Signs the device in and loads the person's data behind the loading screen. */
export async function signInAndLoad({ dispatch, getState }: Store) {
  const hadAccount = mayHaveAccount(getState())
  try {
    await dispatch(signIn())
  } catch (error) {
    // A backup can bring back the records of somebody whose session is gone for good.
    if (isUnauthorized(error) && hadAccount) {
      dispatch(resetAppState())
      dispatch(goToOnboardingOrSplashAction())
    }
  }
  // Who can begin with what the device has kept sees that first. The answers would only get in the way of drawing it.
  if (getDay(getState(), today())) await whenCalm()
  if (!getState().app.loadingCompleted) void dispatch(startApplication())
}

const mayHaveAccount = (state: AppState) => getHasUser(state) || getOnboardingIsCompleted(state)

const signIn = () => async (dispatch: AppDispatch, getState: () => AppState) => {
  const { uuid, userId } = await getUUID()
  // Whoever is signed in is asked first, by `ReloginerComponent`.
  if (getState().user.accessToken) return
  if (uuid || ID_OUTLIVES_DATA || mayHaveAccount(getState())) await dispatch(sendLoginByWebOrDevice(uuid, userId))
}
