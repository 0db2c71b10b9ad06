import type { AppState, AppThunk } from '@/app/store/state'
import { setUserProperty } from '@/core/analytics/facade'
import { inBackground } from '@/core/backend/background'
import { appTasks } from '@/core/store/app-tasks'
import { getCategory, setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { secureYourDataShown } from './auth-slice'
import type { AuthData, UserProperties } from './records'
import { putProfileAPI } from './requests'
import { setAuthData } from './user-slice'

/** Slices that survive a change from the guest account to the person's own, so that the onboarding can continue. */
const KEPT_SLICES: (keyof AppState)[] = ['user', 'onboarding', 'firstSession', 'firstSession[FLOW]']

/**
 * Stores the account that the server has returned. `isFullLogin`: the person has signed in or up, so all data is
 * reloaded. Otherwise the app has logged in by itself, and the caller loads the data.
 */
export const updateAuthData =
  (answer: AuthData, isFullLogin: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = getState().user
    // Until the new data is loaded, the screens would show the former account's.
    if (id !== null && id !== answer.id) dispatch(appTasks().resetAppState(KEPT_SLICES))
    dispatch(setAuthData(answer))
    // It only serves analytics, so nobody waits for it. If it fails the next login tries again.
    if (!answer.data.userProperty) inBackground(dispatch(updateUserProperties(answer)))
    if (!isFullLogin) return
    dispatch(secureYourDataShown())
    // Never reset to false: a guest who signs up may have finished the onboarding before the server knows.
    if (answer.is_onboarding_finished) dispatch(setOnboardingCompletedAC(true))
    await dispatch(appTasks().initAppData())
  }

/** Saves what the onboarding has learned about the person in the new account. */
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
    dispatch(setAuthData({ data }))
    await putProfileAPI({ data, gender: user.gender ?? undefined, birth_year: user.birth_year ?? undefined })
  }
