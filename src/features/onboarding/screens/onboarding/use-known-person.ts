import { useEffect } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'

/**
 * After a lost session the app logs in to the device's account again, whose profile may say that the onboarding is
 * finished. Then this leaves the onboarding, unless another screen is open on top of it.
 */
export function useKnownPerson() {
  const isCompleted = useAppSelector(getOnboardingIsCompleted)
  useEffect(() => {
    if (!isCompleted || navigationService.getCurrentRoute()?.name !== ROUTES.ONBOARDING) return
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }, [isCompleted])
}
