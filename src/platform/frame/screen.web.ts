import { Dimensions } from 'react-native'

export const WINDOW = Dimensions.get('window')

/**
 * A browser's "screen" is the whole monitor, which says nothing about the page. In a low window the gaps stay as high as
 * on a small phone, otherwise the texts, which are as large as the width allows, would overlap.
 */
export const SCREEN = { ...WINDOW, height: Math.max(WINDOW.height, WINDOW.width * 1.5) }
