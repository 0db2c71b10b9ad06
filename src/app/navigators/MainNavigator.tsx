import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import React, { type ComponentProps } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { CountedScreen } from './CountedScreen'
import type { ScreenOptions } from './screen-transitions'
import { SCREENS } from './screens'

/** Screens draw their own headers. */
export const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  // Without these a browser moves no card, and a list in it grows to its full length instead of scrolling.
  animation: 'default',
  cardStyle: { flex: 1 },
}

const Stack = createStackNavigator()

/** The navigator calls this as a plain function, which may use no hooks. */
const countScreen = (props: ComponentProps<typeof CountedScreen>) => <CountedScreen {...props} />

export const MainNavigator = React.memo(() => (
  <Stack.Navigator initialRouteName={ROUTES.LOADING} screenOptions={OPTIONS} screenLayout={countScreen}>
    {Object.entries(SCREENS).map(([name, { component, options }]) => (
      <Stack.Screen key={name} name={name} component={component} options={options as ScreenOptions} />
    ))}
  </Stack.Navigator>
))
MainNavigator.displayName = 'MainNavigator'
