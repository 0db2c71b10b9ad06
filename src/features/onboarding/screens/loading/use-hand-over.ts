import { useEffect, useEffectEvent } from 'react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { sendAuthByDeviceAction } from '@/features/account/state/login'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'
import { selectLacksAccount, selectWayOn } from './way-on'

type Reactions = { onLeave: () => void; onFailed: () => void }

/** Whoever has lost the session is led away earlier, and the screen still lives while it fades. */
const isOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === ROUTES.LOADING)

/** Opens what comes after the start, once `mayGo` is true. Answers whether a guest account is being opened for that. */
export function useHandOver(mayGo: boolean, { onLeave, onFailed }: Reactions): boolean {
  const dispatch = useAppDispatch()
  const lacksAccount = useAppSelector(selectLacksAccount)
  const wayOn = useAppSelector(selectWayOn)

  const openGuestAccount = async () => {
    hideNotificationError()
    try {
      await dispatch(sendAuthByDeviceAction(t('ADD_NAME.DEFAULT_NAME'), false))
      return true
    } catch {
      showNotificationError({ text: t('ONBOARDING.NOT_STARTED') })
      return false
    }
  }
  const handOver = useEffectEvent(async () => {
    if (!isOpen()) return
    if (lacksAccount && !(await openGuestAccount())) return onFailed()
    onLeave()
    navigationService.resetAndNavigateToRoute(wayOn)
  })
  // Once: on its way out the screen still hears when a quick person finishes the onboarding.
  useEffect(() => {
    if (!mayGo) return
    // Where there is nothing to load, that is done before the screens can be changed.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', () => void handOver())
    void handOver()
  }, [mayGo])

  return mayGo && lacksAccount
}
