import { useEffect } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'

/**
 * After a lost session the device's account is opened anew, and its profile tells that this person has been through all
 * of it. Screens that lie above the onboarding find their own way on.
 */
export function useKnownPerson() {
  const isCompleted = useAppSelector(getOnboardingIsCompleted)
  useEffect(() => {
    if (!isCompleted || navigationService.getCurrentRoute()?.name !== ROUTES.ONBOARDING) return
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }, [isCompleted])
}
