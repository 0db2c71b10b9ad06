import { View } from 'react-native'
import type { KeyboardAvoiderProps } from './keyboard-avoider-props'

/** Browsers shrink the page when the keyboard opens. */
export const KeyboardAvoider = ({ children, style }: KeyboardAvoiderProps) => <View style={style}>{children}</View>
