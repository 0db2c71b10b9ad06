import type { AppThunk } from '@/app/store/state'
import { setUserProperty } from '@/core/analytics/facade'
import { appTasks } from '@/core/store/app-tasks'
import { getCategory, setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { secureYourDataShown } from './auth-slice'
import type { AuthData, UserProperties } from './records'
import { putProfileAPI } from './requests'
import { setAuthData } from './user-slice'

/**
 * Takes over the account that the server has answered. `isFullLogin`: the person has signed in or up, so everything
 * on the screens is loaded anew. `isDevice`: the app has opened the device's own account by itself.
 */
export const updateAuthData =
  (answer: AuthData, isFullLogin: boolean, isDevice = false): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(setAuthData(answer))
    const isNew = !answer.data.userProperty
    // If this fails the next login tries again. Statistics are no reason to keep anybody out.
    if (isNew && (isFullLogin || isDevice)) await dispatch(updateUserProperties(answer)).catch(() => undefined)
    if (!isFullLogin) return
    dispatch(secureYourDataShown())
    // An account without habits has not finished it, but the guest who signs up may have.
    if (answer.is_onboarding_finished) dispatch(setOnboardingCompletedAC(true))
    await dispatch(appTasks().initAppData())
  }

/** A new account gets what the onboarding has learned about the person. */
const updateUserProperties =
  (answer: AuthData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { remoteConfig, user } = getState()
    const userProperty: UserProperties = {
      habit_course_version: remoteConfig.habitBaseCourseVersion,
      routine_course_version: remoteConfig.routineBaseCourseVersion,
      user_birth_year: user.birth_year || undefined,
      user_gender: user.gender || undefined,
      user_category: getCategory(getState())?.toLowerCase(),
    }
    for (const [name, value] of Object.entries(userProperty)) {
      if (value !== undefined) setUserProperty(name, String(value))
    }
    const data = { ...answer.data, userProperty }
    await putProfileAPI({ data })
    dispatch(setAuthData({ data }))
  }
