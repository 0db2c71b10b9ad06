import { Dimensions } from 'react-native'

export const WINDOW = Dimensions.get('window')

/** A browser's "screen" is the whole monitor, which says nothing about the page. */
export const SCREEN = WINDOW
