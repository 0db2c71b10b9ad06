import type { AppThunk } from '@/app/store/state'
import { trackEventLogout } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { appTasks } from '@/core/store/app-tasks'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { deleteProfileAPI, logout } from './requests'

/** Takes the person's data off the device once the server has closed the session. If it refuses, nothing changes. */
export const endSession = (): AppThunk<Promise<void>> => async dispatch => {
  await logout()
  dispatch(appTasks().resetAppState())
  trackEventLogout(AE.SIGN_OUT.process.success)
}

export const logoutProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(endSession())
  dispatch(goToOnboardingOrSplashAction())
}

export const deleteProfile = (): AppThunk<Promise<void>> => async dispatch => {
  await deleteProfileAPI()
  dispatch(appTasks().resetAppState())
  dispatch(goToOnboardingOrSplashAction())
}
