/*
 * Draws the widgets in the place of `App`, which `Root` would otherwise show. The navigation
 * container here has no navigator; it only surrounds the page.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { WidgetsScreen } from '@/features/developer-tools/screens/widgets/WidgetsScreen'
import { hideSplash } from '@/platform/app-life/splash'
import { getSafeArea } from '@/platform/frame/safe-area'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { Root } from './Root'

/** The page of all widgets with the app's providers, without signing in or loading data. */
export function WidgetsRoot() {
  // `App` hides the splash screen when its navigation is ready. It is not drawn here, so this page
  // has to do it.
  useEffect(hideSplash, [])
  return (
    <Root>
      <SafeAreaProvider initialMetrics={getSafeArea()}>
        <NavigationContainer>
          <WidgetsScreen />
        </NavigationContainer>
        <BannerHost />
      </SafeAreaProvider>
    </Root>
  )
}
