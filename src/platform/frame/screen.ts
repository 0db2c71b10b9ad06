import { Dimensions, Platform } from 'react-native'

/** The whole display and the part that the app draws in, both as they were at the start. */
export const SCREEN = Dimensions.get('screen')
// On Android the app draws below the system's bars, but a start may come too early to be told so.
export const WINDOW = Platform.OS === 'android' ? SCREEN : Dimensions.get('window')
