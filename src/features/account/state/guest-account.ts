import type { AppThunk } from '@/app/store/state'
import { t } from '@/core/texts'
import { sendAuthByDeviceAction } from './login'

let opening: Promise<void> | undefined

/**
 * Creates the device's guest account unless the person has an account, and loads its data `withInit`. Rejects only if
 * there is still none afterwards.
 */
export const openGuestAccount =
  (withInit = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasAccount = () => getState().user.accessToken !== null
    if (hasAccount()) return
    const name = t('ADD_NAME.DEFAULT_NAME')
    opening ??= dispatch(sendAuthByDeviceAction(name, withInit)).finally(() => (opening = undefined))
    await opening.catch((error: unknown) => {
      if (!hasAccount()) throw error
    })
  }
