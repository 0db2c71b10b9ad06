import { StyleSheet } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'

const bars = StyleSheet.create({
  track: { backgroundColor: COLORS.WHITE },
  fill: { backgroundColor: COLORS.DUSTY_ORANGE },
})

const PAGE_HEIGHT = WINDOW.height - HEADER_OFFSET
/** Minimum height of the footer below the picture. Its button fits in above the system's bar. */
const MIN_FOOTER = Math.max(dh(80), dh(50) + BOTTOM_OFFSET)
const CLASSIC_HEIGHT = Math.min(dw(667), PAGE_HEIGHT - MIN_FOOTER)

/** White controls on a dark gradient, with the footer below the picture. */
export const CLASSIC_LOOK = {
  share: require('./icon-share-white.png') as Picture,
  bookmark: require('./icon-bookmark-white.png') as Picture,
  close: require('./icon-close-white.png') as Picture,
  hasShade: true,
  pictureHeight: CLASSIC_HEIGHT,
  footer: {
    height: PAGE_HEIGHT - CLASSIC_HEIGHT - BOTTOM_OFFSET,
    marginBottom: BOTTOM_OFFSET,
  },
  backgroundStyle: undefined,
  progressStyle: undefined,
}

/** For super stories: brown controls on a light gradient, with the footer on a full-height picture. */
export const NEW_LOOK = {
  share: require('./icon-share-brown.png') as Picture,
  bookmark: require('./icon-bookmark-brown.png') as Picture,
  close: require('./icon-close-brown.png') as Picture,
  hasShade: false,
  pictureHeight: WINDOW.height,
  footer: { height: dh(90) - BOTTOM_OFFSET, marginBottom: BOTTOM_OFFSET || dw(15) },
  backgroundStyle: bars.track,
  progressStyle: bars.fill,
}

export const BOOKMARKED = require('./icon-bookmark-active.png') as Picture
