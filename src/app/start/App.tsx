import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { MainNavigator } from '@/app/navigators/MainNavigator'
import { prefetchScreens } from '@/app/navigators/lazy-screen'
import { ScreenBoundary } from '@/app/navigators/ScreenBoundary'
import { store } from '@/app/store/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTE_TAB_POSTFIX, ROUTES } from '@/core/navigation/routes'
import { skipLoading } from '@/features/onboarding/screens/loading/skip-loading'
import { startBack } from '@/platform/app-life/back'
import { isCodeOutdated } from '@/platform/app-life/import-code'
import { whenStarted } from '@/platform/app-life/started'
import { hideSplash } from '@/platform/app-life/splash'
import { getSafeArea } from '@/platform/frame/safe-area'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { prefetchIcons } from '@/ui/pictures/prefetch-icons'
import { COLORS } from '@/ui/theme/colors'
import { AppStateListener } from './AppStateListener'
import { ConnectionBanner } from './ConnectionBanner'
import { restart } from './restart'
import { createStartTask } from './start-task'
import { LaterDialogs } from './LaterDialogs'
import { ReloginerComponent } from './ReloginerComponent'
import { readyWithoutLoadingScreen } from './start-application'
import { prepareStart, signInAndLoad } from './start-up'

let firstRoute: string = ROUTES.LOADING
const preparation = createStartTask(async () => {
  await prepareStart(store)
  if (store.dispatch(skipLoading())) firstRoute = ROUTES.BOTTOM_TAB_NAVIGATOR
})

/** Shows the screens as soon as the start is prepared. Until then the splash screen stays. */
export function App() {
  const isPrepared = preparation.useIsDone()
  useEffect(() => {
    if (isPrepared) void signInAndLoad(store)
  }, [isPrepared])

  if (!isPrepared) return null
  return (
    <SafeAreaProvider initialMetrics={getSafeArea()}>
      <ScreenBoundary>
        <NavigationContainer
          ref={navigationRef}
          initialState={{ routes: [{ name: firstRoute }] }}
          onReady={showApp}
          onStateChange={updateOnToday}
          documentTitle={{ enabled: false }}
          linking={NO_LINKS}
          theme={THEME}
        >
          <MainNavigator />
          <AppStateListener />
          <ReloginerComponent />
          <LaterDialogs />
        </NavigationContainer>
        <BannerHost />
        <ConnectionBanner />
      </ScreenBoundary>
    </SafeAreaProvider>
  )
}

/** Routes have no URLs: no link from outside can choose a screen or its parameters. */
const NO_LINKS = { enabled: false, prefixes: [] }

/** Shows through while a screen's own background picture is being decoded. The default is grey. */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.WHITE } }

function showApp() {
  hideSplash()
  readyWithoutLoadingScreen()
  startBack(() => {
    const canGoBack = navigationService.canGoBack()
    navigationService.goBack()
    return canGoBack
  })
  void whenStarted().then(prefetchScreens).then(prefetchIcons)
}

/** After an update a browser's page lacks what it has not loaded yet. On Today a reload interrupts nobody. */
function updateOnToday() {
  const isOnToday = navigationService.getCurrentRoute()?.name === ROUTES.TODAY + ROUTE_TAB_POSTFIX
  if (isOnToday && isCodeOutdated()) void restart()
}
