import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type KeyboardAvoiderProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** If false, the keyboard covers the lower part of the content. */
  enabled?: boolean
}
