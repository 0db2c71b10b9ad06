import type { ViewStyle } from 'react-native'
import { COLORS, getColorAlpha } from './colors'

type Shadow = { color: string; opacity: number; radius: number; offset?: number }

/** A soft shadow, `offset` units below its thing. The same on every system. */
export const createShadow = ({ color, opacity, radius, offset = 0 }: Shadow): ViewStyle => ({
  // A blur reaches half its length to each side of the edge.
  boxShadow: `0px ${offset}px ${2 * radius}px ${getColorAlpha(color, opacity)}`,
})

/** What white things cast on the app's paper. */
export const PAPER_SHADOW = createShadow({ color: COLORS.COCOA, opacity: 0.1, radius: 6, offset: 2 })
