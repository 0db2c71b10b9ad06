import type { AppThunk } from '@/app/store/state'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { setUserPropertyConstant, updateProfile } from '@/features/account/state/profile'

/** Saves what people say about themselves, once there is an account for it. The onboarding goes on meanwhile. */
export const savePersonalDetail =
  (detail: { gender: string } | { birth_year: number }): AppThunk =>
  async dispatch => {
    await dispatch(openGuestAccount()).catch(() => undefined)
    dispatch(updateProfile(detail)).catch(() => undefined)
    for (const [name, value] of Object.entries(detail)) dispatch(setUserPropertyConstant(`user_${name}`, value))
  }
