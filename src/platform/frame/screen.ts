import { Dimensions } from 'react-native'

/** The whole display and the part that the app draws in, both as they were at the start. */
export const SCREEN = Dimensions.get('screen')
export const WINDOW = Dimensions.get('window')
