import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type KeyboardRoomProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** False while what it holds may lie below the keyboard. */
  enabled?: boolean
}
