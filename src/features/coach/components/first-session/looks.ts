/*
 * Fixed looks for the steps of the tour: each one pairs a picture of the coach with its size, the
 * margins that place her bubble and the side she stands on.
 */
import type { ImageStyle, ViewStyle } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'

/** The coach's picture and the position of her message. */
export type StepLook = { picture: Picture; girl: ImageStyle; bubble: ViewStyle; isGirlLeft: boolean }

/**
 * A negative margin draws the bubble over the picture, so it belongs on the side that faces her:
 * `marginLeft` when `isGirlLeft` is true, `marginRight` when it is false.
 */
const OVERLAP = dw(-35)
/** Leaves room for a waving hand. */
const SMALL_OVERLAP = dw(-15)
const EDGE = dw(15)

/**
 * `satisfies` checks each entry against `StepLook` but keeps the exact keys, so a misspelt look
 * fails to compile.
 */
export const STEP_LOOKS = {
  besideLargeBubble: {
    picture: require('../big-girl.webp') as Picture,
    girl: { width: dw(150), height: dw(270) },
    bubble: { marginTop: dw(160), marginLeft: OVERLAP, marginRight: EDGE },
    isGirlLeft: true,
  },
  aboveSmallBubble: {
    picture: require('../small-girl.webp') as Picture,
    girl: { width: dw(155), height: dw(255) },
    bubble: { marginTop: dw(25), marginLeft: SMALL_OVERLAP, marginRight: EDGE },
    isGirlLeft: true,
  },
  aboveBanner: {
    picture: require('../small-girl.webp') as Picture,
    // Mirrored for the reason given in `BrownMessageComponent`.
    girl: { width: dw(150), height: dw(270), transform: [{ rotateY: '180deg' }] },
    bubble: { justifyContent: 'flex-end', marginBottom: dw(140), marginLeft: EDGE, marginRight: SMALL_OVERLAP },
    isGirlLeft: false,
  },
  aboveInsights: {
    picture: require('../girl.webp') as Picture,
    girl: { width: dw(110), height: dw(260) },
    bubble: { justifyContent: 'flex-end', marginBottom: dw(63), marginLeft: EDGE },
    isGirlLeft: false,
  },
} satisfies Record<string, StepLook>
