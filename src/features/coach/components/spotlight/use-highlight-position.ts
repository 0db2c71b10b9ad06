import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'
import { measureAtRest, type Measure } from './measure'
import { keepInside, type Frame } from './places'

export type AimOptions = {
  /** Measures the highlighted view in the window. */
  getPositionContent: Measure
  /** Scrolls the view to the centre first. */
  alignWithScroll?: boolean
  scrollTo?: (point: { x?: number; y?: number }) => void
  getScrollValueY?: () => number
  wrapperPadding?: number
}

/** Measures where to place the highlighted copy: exactly over the original, plus the padding. */
export function useHighlightPosition({ getPositionContent, wrapperPadding: padding = dw(10), ...scroll }: AimOptions) {
  const [frame, setFrame] = useState<Frame | null>(null)
  const { width, height } = useWindowDimensions()

  const aim = useLatestCallback(async () => {
    if (scroll.alignWithScroll) {
      const target = await getPositionContent()
      const offset = scroll.getScrollValueY?.() ?? 0
      if (target) scroll.scrollTo?.({ y: Math.max(0, target.y - (height - target.h) / 2 + offset) })
    }
    const target = await measureAtRest(getPositionContent)
    if (!target) return
    const { w, h } = target
    // If the original is partly outside the window, the copy is moved inside, so that it can be seen and pressed.
    const x = keepInside(target.x, w, { start: 0, end: width })
    const y = keepInside(target.y, h, { start: 0, end: height })
    setFrame({ x: x - padding, y: y - padding, w: w + 2 * padding, h: h + 2 * padding })
  })
  return [frame, aim] as const
}
