import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import type { KeyboardAvoiderProps } from './keyboard-avoider-props'

/** Fills its parent and ends above the keyboard. */
export const KeyboardAvoider = (props: KeyboardAvoiderProps) => <KeyboardAvoidingView behavior="padding" {...props} />
