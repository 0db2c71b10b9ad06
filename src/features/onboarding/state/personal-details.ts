import type { AppThunk } from '@/app/store/state'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { setUserPropertyConstant, updateProfile, updateProfileLocal } from '@/features/account/state/profile'

/** Saves what people say about themselves, once there is an account for it. The onboarding goes on meanwhile. */
export const savePersonalDetail =
  (detail: { gender: string } | { birth_year: number }): AppThunk =>
  async dispatch => {
    try {
      await dispatch(openGuestAccount())
    } catch {
      // The account gets it when it is opened.
      dispatch(updateProfileLocal(detail))
      return
    }
    dispatch(updateProfile(detail)).catch(() => undefined)
    for (const [name, value] of Object.entries(detail)) dispatch(setUserPropertyConstant(`user_${name}`, value))
  }
