import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import React, { type ComponentProps } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { QuickPresses } from '@/ui/screens/QuickPresses'
import { FlightLayer } from '@/ui/shared-elements/flight-layer'
import { CountedScreen } from './CountedScreen'
import { FlyingScreen } from './FlyingScreen'
import { ScreenBoundary } from './ScreenBoundary'
import type { ScreenOptions } from './screen-transitions'
import { SCREENS } from './screens'

/** Screens draw their own headers. */
const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  // Without these a browser moves no card, and a list in it grows to its full length instead of scrolling.
  animation: 'default',
  cardStyle: { flex: 1 },
}

const Stack = createStackNavigator()

/** The navigator calls this as a plain function, which may use no hooks. */
const frameScreen = (props: LayoutProps) => (
  <CountedScreen navigation={props.navigation}>
    <FlyingScreen {...props}>
      <ScreenBoundary>{props.children}</ScreenBoundary>
    </FlyingScreen>
    <QuickPresses hasFormer={props.navigation.getState().routes.length > 1} />
  </CountedScreen>
)
type LayoutProps = ComponentProps<typeof CountedScreen> &
  ComponentProps<typeof FlyingScreen> & { navigation: { getState: () => { routes: unknown[] } } }

export const MainNavigator = React.memo(() => (
  <>
    <Stack.Navigator initialRouteName={ROUTES.LOADING} screenOptions={OPTIONS} screenLayout={frameScreen}>
      {Object.entries(SCREENS).map(([name, { options, ...screen }]) => (
        <Stack.Screen key={name} name={name} {...screen} options={options as ScreenOptions} />
      ))}
    </Stack.Navigator>
    <FlightLayer />
  </>
))
MainNavigator.displayName = 'MainNavigator'
