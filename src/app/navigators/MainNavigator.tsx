import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import React, { useEffect, type ComponentProps, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ROUTES } from '@/core/navigation/routes'
import { leaveNotificationBehind } from '@/ui/dialogs/banner'
import { useIsNew } from '@/ui/hooks/use-is-new'
import { FlightLayer } from '@/ui/shared-elements/flight-layer'
import { AnnouncedScreen } from './AnnouncedScreen'
import { CountedScreen } from './CountedScreen'
import { FlyingScreen } from './FlyingScreen'
import { ScreenBoundary } from './ScreenBoundary'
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
    <AnnouncedScreen>
      <FlyingScreen {...props}>
        <ScreenBoundary>{props.children}</ScreenBoundary>
      </FlyingScreen>
    </AnnouncedScreen>
  </CountedScreen>
)
type LayoutProps = ComponentProps<typeof CountedScreen> & ComponentProps<typeof FlyingScreen>

function Screens({ topmost, children }: { topmost: string; children: ReactNode }) {
  const isNew = useIsNew(topmost)
  useEffect(leaveNotificationBehind, [topmost])
  return (
    <>
      {children}
      {isNew && <View style={StyleSheet.absoluteFill} />}
      <FlightLayer />
    </>
  )
}

export const MainNavigator = React.memo(() => (
  <Stack.Navigator
    initialRouteName={ROUTES.LOADING}
    screenOptions={OPTIONS}
    layout={({ state, children }) => <Screens topmost={state.routes[state.index].key}>{children}</Screens>}
    screenLayout={frameScreen}
  >
    {Object.entries(SCREENS).map(([name, screen]) => (
      <Stack.Screen key={name} name={name} {...screen} />
    ))}
  </Stack.Navigator>
))
MainNavigator.displayName = 'MainNavigator'
