import { BaseNavigationContainer, DefaultTheme } from '@react-navigation/native'
import type { ComponentProps } from 'react'

/** The navigation container without what ties routes to addresses: the app keeps its routes out of them. */
export const NavigationContainer = (props: ComponentProps<typeof BaseNavigationContainer>) => (
  <BaseNavigationContainer theme={DefaultTheme} {...props} />
)
