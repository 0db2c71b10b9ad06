import type { ReactNode } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'

export type FormScrollViewProps = {
  children: ReactNode
  /** Follows how far the form is scrolled. It must not drive native animations. */
  scroll: Animated.Value
  contentContainerStyle?: StyleProp<ViewStyle>
}
