import type { TextStyle, ViewStyle } from 'react-native'
import { COLORS, getColorAlpha } from './colors'

type Shadow = { color: string; opacity: number; radius: number; offset?: number }

/** A soft shadow, moved down by `offset`. It looks the same on all platforms. */
export const createShadow = ({ color, opacity, radius, offset = 0 }: Shadow): ViewStyle => ({
  // Half of the blur radius lies on each side of the edge.
  boxShadow: `0px ${offset}px ${2 * radius}px ${getColorAlpha(color, opacity)}`,
})

/** The shadow of white elements on the app's background. */
export const PAPER_SHADOW = createShadow({ color: COLORS.COCOA, opacity: 0.1, radius: 6, offset: 2 })

/** For cards in lists: narrower and darker than `PAPER_SHADOW`. */
export const CARD_SHADOW = createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 1 })

/** For white words on pictures and films, which may be bright. */
export const TEXT_SHADOW: TextStyle = {
  textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.5),
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
}
