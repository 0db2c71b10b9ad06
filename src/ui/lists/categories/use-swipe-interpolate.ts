import { useMemo } from 'react'
import type { Animated } from 'react-native'
import { WINDOW } from '@/ui/theme/dimensions'

type Options = {
  /** How far the finger has pulled; negative towards the next page. */
  animValue: Animated.Value
  canNext?: boolean
  canPrev?: boolean
  /** How much gives where there is no neighbour. */
  coff?: number
  width?: number
  /** The value that stands for "not pulled". */
  restAt?: number
}

/** The curve is drawn with this many straight pieces for a whole page. */
const PIECES = 10

/** Where pages stand while they are pulled: they follow the finger, but resist where no page is left. */
export function useSwipeInterpolate({
  animValue,
  canNext = true,
  canPrev = true,
  coff = 1.3,
  width = WINDOW.width,
  restAt = 0,
}: Options) {
  return useMemo(() => {
    const parts = Array.from({ length: 2 * PIECES + 1 }, (_, i) => i / PIECES - 1)
    const shown = (part: number) => ((part <= 0 ? canNext : canPrev) ? part : coff ** part - 1)
    return animValue.interpolate({
      inputRange: parts.map(part => restAt + part * width),
      outputRange: parts.map(part => restAt + shown(part) * width),
    })
  }, [animValue, canNext, canPrev, coff, width, restAt])
}
