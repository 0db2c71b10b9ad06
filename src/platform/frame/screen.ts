import { Dimensions, Platform } from 'react-native'

/** The size of the whole display at the start of the app. */
export const SCREEN = Dimensions.get('screen')
// On Android the app also covers the area of the system's bars, but this early the window may still be reported without
// it.
export const WINDOW = Platform.OS === 'android' ? SCREEN : Dimensions.get('window')
