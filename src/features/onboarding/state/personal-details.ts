import type { AppThunk } from '@/app/store/state'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { setUserPropertyConstant, updateProfile, updateProfileLocal } from '@/features/account/state/profile'

type Detail = { gender: string } | { birth_year: number }

/** Saves a personal detail in the account. The onboarding doesn't wait for it. */
export const savePersonalDetail =
  (detail: Detail): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(updateProfileLocal(detail))
    try {
      await dispatch(openGuestAccount())
      await dispatch(sendDetail(detail))
    } catch {
      // It is stored locally, and sent when the account is created or when the app starts again.
    }
  }

/** Sends the details that the account still lacks because their request has failed. */
export const sendMissingDetails = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { gender, birth_year, data } = getState().user
  const { user_gender, user_birth_year } = data.userProperty ?? {}
  if (gender && !user_gender) await dispatch(sendDetail({ gender }))
  if (birth_year && !user_birth_year) await dispatch(sendDetail({ birth_year }))
}

const sendDetail =
  (detail: Detail): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(updateProfile(detail))
    // Last, because `sendMissingDetails` sees by the property that the account has the detail.
    for (const [name, value] of Object.entries(detail)) dispatch(setUserPropertyConstant(`user_${name}`, value))
  }
