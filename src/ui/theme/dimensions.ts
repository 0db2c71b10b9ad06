import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { IS_IOS } from '@/platform/device/os'
import { SCREEN, WINDOW } from '@/platform/frame/screen'

export { SCREEN, WINDOW }

/** The screen that every length is written for. */
export const DESIGN_WIDTH = 375
export const DESIGN_HEIGHT = 667

/** A length of the design in layout units of this screen, by its width. Ask for `isRounded` where half a unit blurs. */
export const dw = (width = 0, isRounded = false) => scale(width, DESIGN_WIDTH, SCREEN.width, isRounded)

/** The same by the screen's height, for gaps between things that stand above each other. */
export const dh = (height = 0, isRounded = false) => scale(height, DESIGN_HEIGHT, SCREEN.height, isRounded)

function scale(length: number, designLength: number, screenLength: number, isRounded: boolean) {
  const scaled = screenLength * (length / designLength)
  if (!isRounded) return scaled
  // A thin line must not vanish on a small screen.
  return scaled > 0 && scaled <= 1 ? 1 : Math.floor(scaled)
}

const insets = initialWindowMetrics?.insets

/** What the system keeps free above and below: clock and camera, the bar to swipe home with. */
export const HEADER_OFFSET = insets?.top ?? StatusBar.currentHeight ?? 0
export const BOTTOM_OFFSET = insets?.bottom ?? 0
export const IPHONE_X_BOTTOM = IS_IOS ? BOTTOM_OFFSET : 0

export const HEADER_HEIGHT = dh(44)
