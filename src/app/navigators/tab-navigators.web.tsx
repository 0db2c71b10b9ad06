import { createNavigatorFactory, StackRouter, TabRouter, useNavigationBuilder } from '@react-navigation/native'
import type { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { createStackNavigator } from '@react-navigation/stack'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

// The packages measure the page and prepare movements for each of the boxes that they stack. Tabs do not move.

type Options = { children: ReactNode }
type TabOptions = Options & { tabBar: (props: object) => ReactNode }

/** The open tab lies above the others. A tab comes into being when it is first opened. */
function TabNavigator({ tabBar, ...options }: TabOptions) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, options as never) as any
  const openKey: string = state.routes[state.index].key
  const [seen, setSeen] = useState([openKey])
  if (!seen.includes(openKey)) setSeen([...seen, openKey])

  return render(
    <View style={styles.screen}>
      {(state.routes as { key: string }[]).map(({ key }) =>
        seen.includes(key) || key === openKey ? (
          <View key={key} style={key === openKey ? styles.open : styles.covered} aria-hidden={key !== openKey}>
            {descriptors[key].render()}
          </View>
        ) : null,
      )}
      {tabBar({ state, navigation, descriptors })}
    </View>,
  )
}

/** Every tab has a stack of its own, with one screen. */
function TabStack(options: Options) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, options as never) as any
  return render(<View style={styles.screen}>{descriptors[state.routes[state.index].key].render()}</View>)
}

export const createTabNavigator = createNavigatorFactory(TabNavigator as never) as typeof createBottomTabNavigator
export const createTabStack = createNavigatorFactory(TabStack as never) as typeof createStackNavigator

const styles = StyleSheet.create({
  screen: { flex: 1 },
  open: { ...StyleSheet.absoluteFill, zIndex: 0 },
  covered: { ...StyleSheet.absoluteFill, zIndex: -1, pointerEvents: 'none' },
})
