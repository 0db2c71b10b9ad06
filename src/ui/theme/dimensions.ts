import { StatusBar } from 'react-native'
import { getSafeArea } from '@/platform/frame/safe-area'
import { SCREEN, WINDOW } from '@/platform/frame/screen'

export { SCREEN, WINDOW }

/** The screen size of the design. */
const DESIGN_WIDTH = 375
export const DESIGN_HEIGHT = 667

/** Scales a length of the design by the width of this screen. `isRounded` gives whole units, for sharp edges. */
export const dw = (width = 0, isRounded = false) => scale(width, DESIGN_WIDTH, SCREEN.width, isRounded)

/** Scales a length by the height of this screen, for vertical gaps. */
export const dh = (height = 0, isRounded = false) => scale(height, DESIGN_HEIGHT, SCREEN.height, isRounded)

function scale(length: number, designLength: number, screenLength: number, isRounded: boolean) {
  const scaled = screenLength * (length / designLength)
  if (!isRounded) return scaled
  // A thin line must not disappear on a small screen.
  return scaled > 0 && scaled <= 1 ? 1 : Math.floor(scaled)
}

const insets = getSafeArea()?.insets

/** The safe area at the top and bottom of the screen. */
export const HEADER_OFFSET = insets?.top ?? StatusBar.currentHeight ?? 0
export const BOTTOM_OFFSET = insets?.bottom ?? 0

export const HEADER_HEIGHT = dh(44)
