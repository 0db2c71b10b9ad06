import { useEffect, useEffectEvent } from 'react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { openAccount } from '@/features/onboarding/components/open-account'
import { selectLacksAccount, selectFirstRoute } from './first-route'

type Reactions = { onLeave: () => void; onFailed: () => void }

/** After a lost session another screen has already been opened, while this one stays mounted during the transition. */
const isOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === ROUTES.LOADING)

/**
 * Opens the first screen after the start, once `mayGo` is true. Returns true while a guest account is created for it.
 */
export function useOpenFirstScreen(mayGo: boolean, { onLeave, onFailed }: Reactions): boolean {
  const dispatch = useAppDispatch()
  const lacksAccount = useAppSelector(selectLacksAccount)
  const firstRoute = useAppSelector(selectFirstRoute)

  const handOver = useEffectEvent(async () => {
    if (!isOpen()) return
    if (lacksAccount && !(await dispatch(openAccount(false)))) return onFailed()
    onLeave()
    navigationService.resetAndNavigateToRoute(firstRoute)
  })
  // Depends on `mayGo` only: during the transition the store may already change, and that must not navigate again.
  useEffect(() => {
    if (!mayGo) return
    // Loading may finish before the navigator is ready.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', () => void handOver())
    void handOver()
  }, [mayGo])

  return mayGo && lacksAccount
}
