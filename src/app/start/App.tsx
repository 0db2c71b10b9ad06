import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { MainNavigator } from '@/app/navigators/MainNavigator'
import { prefetchScreens } from '@/app/navigators/lazy-screen'
import { store } from '@/app/store/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { skipLoading } from '@/features/onboarding/screens/loading/skip-loading'
import { startBack } from '@/platform/app-life/back'
import { whenStarted } from '@/platform/app-life/idle'
import { hideSplash } from '@/platform/app-life/splash'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { AppStateListener } from './AppStateListener'
import { ConnectionBanner } from './ConnectionBanner'
import { ReloginerComponent } from './ReloginerComponent'
import { readyWithoutLoadingScreen } from './start-application'
import { prepareStart, signInAndLoad } from './start-up'

/** Prepares the start, then shows the screens. Until then the splash stays. */
export function App() {
  const [firstRoute, setFirstRoute] = useState<string | null>(null)

  useEffect(() => {
    void prepareStart(store).then(() => {
      setFirstRoute(store.dispatch(skipLoading()) ? ROUTES.BOTTOM_TAB_NAVIGATOR : ROUTES.LOADING)
      void signInAndLoad(store)
    })
  }, [])

  if (!firstRoute) return null
  return (
    <SafeAreaProvider>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: firstRoute }] }}
        onReady={showApp}
        documentTitle={{ enabled: false }}
      >
        <MainNavigator />
        <AppStateListener />
        <ReloginerComponent />
      </NavigationContainer>
      <BannerHost />
      <ConnectionBanner />
    </SafeAreaProvider>
  )
}

function showApp() {
  hideSplash()
  readyWithoutLoadingScreen()
  startBack(() => {
    const canGoBack = navigationService.canGoBack()
    navigationService.goBack()
    return canGoBack
  })
  void whenStarted().then(prefetchScreens)
}
