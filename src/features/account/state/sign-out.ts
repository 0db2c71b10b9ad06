import type { AppThunk } from '@/app/store/state'
import { trackEventLogout } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { appTasks } from '@/core/store/app-tasks'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { deleteProfileAPI, logout } from './requests'

/** Removes the person's data from the device and opens the screen for people without an account. */
export const endSession = (): AppThunk => dispatch => {
  dispatch(appTasks().resetAppState())
  dispatch(goToOnboardingOrSplashAction())
}

/** Rejects, and changes nothing, if the server does not end the session. */
export const logoutProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await logout()
  dispatch(endSession())
  trackEventLogout(AE.SIGN_OUT.process.success)
}

export const deleteProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await deleteProfileAPI()
  dispatch(endSession())
}
