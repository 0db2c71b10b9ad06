import { StyleSheet } from 'react-native'
import { IS_ANDROID, IS_IOS } from '@/platform/device/os'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'

const bars = StyleSheet.create({
  track: { backgroundColor: COLORS.WHITE },
  fill: { backgroundColor: COLORS.DUSTY_ORANGE },
})

const PAGE_HEIGHT = WINDOW.height - (IS_IOS ? HEADER_OFFSET : 0)
/** The foot needs this much room below the picture. */
const LEAST_FOOT = dh(80)
const CLASSIC_HEIGHT = Math.min(dw(667), PAGE_HEIGHT - LEAST_FOOT)
const SYSTEM_FOOT = IS_IOS ? BOTTOM_OFFSET : 0

/** White signs on a dark sky, and the foot below the picture. */
export const CLASSIC_LOOK = {
  share: require('./icon-share-white.png') as Picture,
  bookmark: require('./icon-bookmark-white.png') as Picture,
  close: require('./icon-close-white.png') as Picture,
  hasShade: true,
  pictureHeight: CLASSIC_HEIGHT,
  footer: {
    height: PAGE_HEIGHT - CLASSIC_HEIGHT - SYSTEM_FOOT,
    marginBottom: BOTTOM_OFFSET || (IS_ANDROID ? dw(15) : 0),
  },
  backgroundStyle: undefined,
  progressStyle: undefined,
}

/** Of super stories: brown signs on a pale sky, and the foot on a picture as high as the screen. */
export const NEW_LOOK = {
  share: require('./icon-share-brown.png') as Picture,
  bookmark: require('./icon-bookmark-brown.png') as Picture,
  close: require('./icon-close-brown.png') as Picture,
  hasShade: false,
  pictureHeight: WINDOW.height,
  footer: { height: dh(90) - SYSTEM_FOOT, marginBottom: BOTTOM_OFFSET || dw(15) },
  backgroundStyle: bars.track,
  progressStyle: bars.fill,
}

export const BOOKMARKED = require('./icon-bookmark-active.png') as Picture
