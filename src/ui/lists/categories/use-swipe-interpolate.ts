import { useMemo } from 'react'
import type { Animated } from 'react-native'
import { WINDOW } from '@/ui/theme/dimensions'

type Options = {
  /** The distance that the finger has moved; negative towards the next page. */
  animValue: Animated.Value
  canNext?: boolean
  canPrev?: boolean
  /** Without a neighbour, a drag over a whole page moves it by `coff - 1` pages. */
  coff?: number
  width?: number
  /** The value of `animValue` at rest. */
  restAt?: number
}

/** The number of linear segments that approximate the curve. */
const PIECES = 10

/** The position of pages while they are dragged: they follow the finger, with resistance if there is no neighbour. */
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
