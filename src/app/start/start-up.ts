import type { AppDispatch, AppState, AppStore } from '@/app/store/state'
import { migrationAction } from '@/app/store/migrations'
import { AC, AE } from '@/core/analytics/names'
import { requestAtt, startAnalytics } from '@/core/analytics/start'
import { trackEvent } from '@/core/analytics/track-event'
import { getUUID } from '@/core/analytics/web-user'
import { isUnauthorized } from '@/core/backend/remote-error'
import { today } from '@/core/dates/date'
import { initRemoteConfig } from '@/core/remote-config/start'
import { sendLoginByWebOrDevice } from '@/features/account/state/login'
import { endSession } from '@/features/account/state/sign-out'
import { getHasUser } from '@/features/account/state/user-slice'
import { getDay } from '@/features/courses/state/slice'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'
import { whenCalm } from '@/platform/app-life/idle'
import { ID_OUTLIVES_DATA } from '@/platform/device/device-id'
import { startApplication } from './start-application'

/**
 * Runs what the first screen depends on: tracking consent, trackers, migrations of the stored state, remote parameters.
 * A step that fails does not keep the app from opening.
 */
export async function prepareStart({ dispatch }: AppStore) {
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
export async function signInAndLoad({ dispatch, getState }: AppStore) {
  const hadAccount = mayHaveAccount(getState())
  try {
    await dispatch(signIn())
  } catch (error) {
    // A restored backup can hold the data of somebody whose session the server no longer knows.
    if (isUnauthorized(error) && hadAccount) dispatch(endSession())
  }
  // If the device has stored the day, Today is rendered from that first. Handling responses now would slow it down.
  if (getDay(getState(), today())) await whenCalm()
  if (!getState().app.loadingCompleted) void dispatch(startApplication())
}

const mayHaveAccount = (state: AppState) => getHasUser(state) || getOnboardingIsCompleted(state)

const signIn = () => async (dispatch: AppDispatch, getState: () => AppState) => {
  const { uuid, userId } = await getUUID()
  // `ReloginerComponent` asks people who are signed in first.
  if (getState().user.accessToken) return
  if (uuid || ID_OUTLIVES_DATA || mayHaveAccount(getState())) await dispatch(sendLoginByWebOrDevice(uuid, userId))
}
