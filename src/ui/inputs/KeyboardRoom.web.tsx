import { View } from 'react-native'
import type { KeyboardRoomProps } from './keyboard-room-props'

/** A browser makes the whole page smaller when the keyboard opens. */
export const KeyboardRoom = ({ children, style }: KeyboardRoomProps) => <View style={style}>{children}</View>
