import type { AppThunk } from '@/app/store/state'
import { trackEventLogout } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { appTasks } from '@/core/store/app-tasks'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { deleteProfileAPI, logout } from './requests'

/** Takes the person's data off the device. */
export const leaveAccount = (): AppThunk => dispatch => {
  dispatch(appTasks().resetAppState())
  trackEventLogout(AE.SIGN_OUT.process.success)
}

/** If the server does not close the session, nothing changes. */
export const logoutProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await logout()
  dispatch(leaveAccount())
  dispatch(goToOnboardingOrSplashAction())
}

export const deleteProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await deleteProfileAPI()
  dispatch(appTasks().resetAppState())
  dispatch(goToOnboardingOrSplashAction())
}
