import { useMemo } from 'react'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { dh, DESIGN_HEIGHT, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { HEADER_WAY, HEADER_FULL_HEIGHT, HEADER_SMALL_HEIGHT } from './header-heights'

export const PAGE_HEIGHT = dh(DESIGN_HEIGHT)
const LARGE_TEXT = dw(28)
const SMALL_TEXT = dw(18)
/** Beyond this offset nothing in the header changes any more. */
export const COLLAPSED_AT = Math.max(HEADER_WAY, dh(61))
const PULL = 100

export const TITLE_SIZE = LARGE_TEXT

type Options = {
  scrollValue: AnimatedNodeInput
  offsetTitle: number
  bounceCof: number
  titleWidth: number
  /** Of the large title from the left edge. */
  titleLeft: number
}

/**
 * Animated styles for the parts of the collapsing header. They use only transforms and opacity, so that scrolling
 * causes no layout.
 */
export function useCollapse({ scrollValue, offsetTitle, bounceCof, titleWidth, titleLeft }: Options) {
  return useMemo(() => {
    const full = HEADER_FULL_HEIGHT + offsetTitle
    const padding = dw(5) + offsetTitle
    const pulledPadding = padding * (1 + PULL / HEADER_WAY)

    const follow = (pulled: number, atRest: number, collapsed: number) =>
      scrollValue.interpolate({
        inputRange: [-PULL, 0, HEADER_WAY],
        outputRange: [pulled, atRest, collapsed],
        extrapolateLeft: 'extend',
        extrapolateRight: 'clamp',
      })

    const heights = [full + PULL * bounceCof, full, HEADER_SMALL_HEIGHT] as const
    // The header is as high as the screen, and all but its lower end is above the screen. It overlaps the list by one to
    // two units, because its white background ends one unit early.
    const lowerEnd = PAGE_HEIGHT - HEADER_OFFSET - 1
    const hidden = heights.map(height => Math.floor(lowerEnd - height)) as [number, number, number]
    const [pulled, atRest, collapsed] = hidden
    const middle = HEADER_SMALL_HEIGHT / 2
    const toCentre = titleWidth ? (dw(375) - titleWidth) / 2 - titleLeft : 0
    return {
      frame: { transform: [{ translateY: follow(-pulled, -atRest, -collapsed) }] },
      content: { transform: [{ translateY: follow(pulled, atRest, collapsed) }] },
      shadow: { opacity: between(scrollValue, 0, HEADER_WAY) },
      line: {
        transform: [
          { translateY: follow((heights[0] + pulledPadding) / 2 - middle, (full + padding) / 2 - middle, 0) },
        ],
      },
      title: {
        transform: [
          { translateX: between(scrollValue, 0, HEADER_WAY, 0, toCentre) },
          { scale: between(scrollValue, 0, dh(61), 1, SMALL_TEXT / LARGE_TEXT) },
        ],
      },
    }
  }, [scrollValue, offsetTitle, bounceCof, titleWidth, titleLeft])
}
