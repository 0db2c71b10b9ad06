import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { appTasks } from '@/core/store/app-tasks'
import { useAppSelector } from '@/core/store/hooks'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'

/** Covers the start until the person's data is there, then hands over to the tabs or to the first questions. */
export function LoadingScreen() {
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const isOnboardingCompleted = useAppSelector(getOnboardingIsCompleted)

  const handOver = useLatestCallback(() => {
    appTasks().ready()
    navigationService.resetAndNavigateToRoute(isOnboardingCompleted ? ROUTES.BOTTOM_TAB_NAVIGATOR : ROUTES.ONBOARDING)
  })
  // Once: on its way out the screen still hears when a quick person finishes the onboarding.
  useEffect(() => {
    if (!loadingCompleted) return
    // Without an account there is nothing to load, and that is done before the screens can be changed.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', handOver)
    handOver()
  }, [handOver, loadingCompleted])

  return <View style={styles.screen} />
}

// As white as the splash before it, or the start would flicker.
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE } })
