import type { ReactNode } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'

export type KeyboardAvoiderProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** If false, the keyboard covers the lower part of the content. */
  enabled?: boolean
}

export type FormScrollViewProps = {
  children: ReactNode
  /** Set to the scroll offset. Do not use it for animations with the native driver. */
  scroll: Animated.Value
  contentContainerStyle?: StyleProp<ViewStyle>
}
