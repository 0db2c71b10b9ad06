import { Animated } from 'react-native'
import type { PageButton } from '@/features/courses/state/page-records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'

export type PageButtonProps = {
  onPress?: () => unknown
  disabled?: boolean
  /** 0 hidden, 1 shown, 2 hidden again. */
  animValue?: AnimatedNodeInput
}

/** The margin below a button, at least the system's bottom inset. */
export const getMarginBottom = (margin: number) => Math.max(margin, BOTTOM_OFFSET)

/** Fades and slides in from 0 to 1, and fades out in place from 1 to 2. */
export const getAnimStyle = (value: AnimatedNodeInput) => ({
  opacity: value.interpolate({ inputRange: [0, 1, 2], outputRange: [0, 1, 0], extrapolate: 'clamp' }),
  transform: [{ translateY: between(value, 0, 1, dh(-20), 0) }],
})

/** Fades in an element while it slides into place from `offset`. */
export const getAnimStyleFadeInVertical = (value: AnimatedNodeInput, { offset = dh(-20) } = {}) => ({
  opacity: value,
  transform: [{ translateY: value.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] }) }],
})

/** Lets touches through to the page below. In browsers the children of a disabled button would intercept them. */
export const LET_THROUGH = { pointerEvents: 'none' } as const

export const SHOWN = new Animated.Value(1)
export const OPACITY_PRESSED = 0.7

export const SIZES = { BIG: dw(55), SKIP: dw(24), SMALL: dw(65), DONE: dw(50) }
export const MARGINS = { BIG: dw(35), BIG_ABOVE_SKIP: dw(15), SKIP: dw(15), SMALL: dw(20), DONE: dw(10) }

/** The space at the bottom of a page for each type of button. */
const HEIGHT_BIG = getMarginBottom(MARGINS.BIG) + SIZES.BIG
const HEIGHT_BIG_WITH_SKIP = MARGINS.BIG_ABOVE_SKIP + SIZES.BIG
export const HEIGHT_SKIP = getMarginBottom(MARGINS.SKIP) + SIZES.SKIP
const HEIGHT_BIG_SKIP = HEIGHT_BIG_WITH_SKIP + HEIGHT_SKIP
export const HEIGHT_SMALL = getMarginBottom(MARGINS.SMALL) + SIZES.SMALL

export function getHeightButton(button?: PageButton | null) {
  switch (button?.type) {
    case 'big':
      return button.skip ? HEIGHT_BIG_SKIP : HEIGHT_BIG
    case 'small':
      return HEIGHT_SMALL
    case 'skip':
      return HEIGHT_SKIP
    default:
      return 0
  }
}
