import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import type { KeyboardRoomProps } from './keyboard-room-props'

/** Fills its parent and ends above the keyboard. */
export const KeyboardRoom = (props: KeyboardRoomProps) => <KeyboardAvoidingView behavior="padding" {...props} />
