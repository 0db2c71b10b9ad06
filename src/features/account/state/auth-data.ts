import type { AppState, AppThunk } from '@/app/store/state'
import { setUserProperty } from '@/core/analytics/facade'
import { appTasks } from '@/core/store/app-tasks'
import { getCategory, setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { secureYourDataShown } from './auth-slice'
import type { AuthData, UserProperties } from './records'
import { putProfileAPI } from './requests'
import { setAuthData } from './user-slice'

/** Whoever changes from the guest account to their own goes on in the onboarding, with the answers given there. */
const SAME_PERSON: (keyof AppState)[] = ['user', 'onboarding', 'firstSession', 'firstSession[FLOW]']

/**
 * Takes over the account that the server has answered. `isFullLogin`: the person has signed in or up, so everything
 * on the screens is loaded anew. `isDevice`: the app has opened the device's own account by itself.
 */
export const updateAuthData =
  (answer: AuthData, isFullLogin: boolean, isDevice = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = getState().user
    // What the screens show until the loads are through, or if they fail, would look like the new account's.
    if (id !== null && id !== answer.id) dispatch(appTasks().resetAppState(SAME_PERSON))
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
