import type { AppThunk } from '@/app/store/state'
import { t } from '@/core/texts'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'

/** Opens a guest account. If that fails, shows an error and resolves to false. */
export const openAccount =
  (withInit?: boolean): AppThunk<Promise<boolean>> =>
  async dispatch => {
    hideNotificationError()
    try {
      await dispatch(openGuestAccount(withInit))
      return true
    } catch {
      showNotificationError({ text: t('ONBOARDING.NOT_STARTED') })
      return false
    }
  }
