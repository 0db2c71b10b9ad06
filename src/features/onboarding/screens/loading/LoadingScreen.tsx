import { useEffect } from 'react'
import { View } from 'react-native'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { appTasks } from '@/core/store/app-tasks'
import { useAppSelector } from '@/core/store/hooks'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'

/** Covers the start until the person's data is there, then hands over to the tabs or to the first questions. */
export function LoadingScreen() {
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const isOnboardingCompleted = useAppSelector(getOnboardingIsCompleted)

  useEffect(() => {
    if (!loadingCompleted) return
    appTasks().ready()
    navigationService.resetAndNavigateToRoute(isOnboardingCompleted ? ROUTES.BOTTOM_TAB_NAVIGATOR : ROUTES.ONBOARDING)
  }, [isOnboardingCompleted, loadingCompleted])

  return <View />
}
