import type { TextStyle } from 'react-native'
import { IS_WEB } from '@/platform/device/os'
import { dw } from './dimensions'

/**
 * The app's fonts. Each weight has its own family, so never add `fontWeight` or `fontStyle`: the system would make the
 * letters bold or italic a second time.
 */
export const FONT_STYLE = {
  REGULAR: { fontFamily: 'Open Sans Regular' },
  SEMI_BOLD: { fontFamily: 'Open Sans SemiBold' },
  SEMI_BOLD_ITALIC: { fontFamily: 'Open Sans SemiBold Italic' },
  ITALIC: { fontFamily: 'Open Sans Italic' },
  BOLD: { fontFamily: 'Open Sans Bold' },
} as const

/** The greatest font scale. With larger system settings texts would no longer fit into buttons and wheels. */
export const LARGEST_ZOOM = 1.2

/** What people read and write has room to grow further than the texts of buttons. */
export const LARGEST_READING_ZOOM = 1.5

/** The same in browsers. Only Chrome on Android tells the phone's font size. */
export const GROWING_IN_BROWSERS = {
  textSizeAdjust: `calc(100% * min(${LARGEST_READING_ZOOM}, env(preferred-text-scale, 1)))`,
} as TextStyle

/** For the smallest text fields. iPhones zoom into a field of a web page if its letters are smaller than 16 px. */
export const FIELD_FONT_SIZE = IS_WEB ? Math.max(dw(14), 16) : dw(14)
