import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { MainNavigator } from '@/app/navigators/MainNavigator'
import { prefetchScreens } from '@/app/navigators/lazy-screen'
import { store } from '@/app/store/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { startBack } from '@/platform/app-life/back'
import { whenStarted } from '@/platform/app-life/idle'
import { hideSplash } from '@/platform/app-life/splash'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { AppStateListener } from './AppStateListener'
import { ConnectionBanner } from './ConnectionBanner'
import { ReloginerComponent } from './ReloginerComponent'
import { prepareStart, signInAndLoad } from './start-up'

/** Prepares the start, then shows the screens. Until then the splash stays. */
export function App() {
  const [analyticsReady, setAnalyticsReady] = useState(false)

  useEffect(() => {
    void prepareStart(store).then(() => {
      setAnalyticsReady(true)
      void signInAndLoad(store)
    })
  }, [])

  if (!analyticsReady) return null
  return (
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef} onReady={showApp} documentTitle={{ enabled: false }}>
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
  startBack(() => {
    const canGoBack = navigationService.canGoBack()
    navigationService.goBack()
    return canGoBack
  })
  void whenStarted().then(prefetchScreens)
}
