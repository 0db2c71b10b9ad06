import type { AppThunk } from '@/app/store/state'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { setUserPropertyConstant, updateProfile, updateProfileLocal } from '@/features/account/state/profile'

/** Saves a personal detail in the account. The onboarding doesn't wait for it. */
export const savePersonalDetail =
  (detail: { gender: string } | { birth_year: number }): AppThunk =>
  async dispatch => {
    try {
      await dispatch(openGuestAccount())
    } catch {
      // Without an account it is stored locally and sent when the account is created.
      dispatch(updateProfileLocal(detail))
      return
    }
    dispatch(updateProfile(detail)).catch(() => undefined)
    for (const [name, value] of Object.entries(detail)) dispatch(setUserPropertyConstant(`user_${name}`, value))
  }
