import { View } from 'react-native'
import type { KeyboardRoomProps } from './keyboard-room-props'

/** Browsers shrink the page when the keyboard opens. */
export const KeyboardRoom = ({ children, style }: KeyboardRoomProps) => <View style={style}>{children}</View>
