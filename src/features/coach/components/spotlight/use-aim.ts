import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'
import { measureAtRest, type Measure } from './measure'
import { keepInside, type Frame } from './places'

export type AimOptions = {
  /** Where the thing that is explained lies on the window. */
  getPositionContent: Measure
  /** Brings the thing into the middle first, by scrolling its screen. */
  alignWithScroll?: boolean
  scrollTo?: (point: { x?: number; y?: number }) => void
  getScrollValueY?: () => number
  wrapperPadding?: number
}

/** Finds the place of the lit copy: exactly over the thing itself, its padding around it. */
export function useAim({ getPositionContent, wrapperPadding: padding = dw(10), ...scroll }: AimOptions) {
  const [frame, setFrame] = useState<Frame | null>(null)
  const { width, height } = useWindowDimensions()

  const aim = useLatestCallback(async () => {
    if (scroll.alignWithScroll) {
      const thing = await getPositionContent()
      const offset = scroll.getScrollValueY?.() ?? 0
      if (thing) scroll.scrollTo?.({ y: Math.max(0, thing.y - (height - thing.h) / 2 + offset) })
    }
    const thing = await measureAtRest(getPositionContent)
    if (!thing) return
    const { w, h } = thing
    // A thing that is half off the window must still be seen and pressed whole.
    const x = keepInside(thing.x, w, { start: 0, end: width })
    const y = keepInside(thing.y, h, { start: 0, end: height })
    setFrame({ x: x - padding, y: y - padding, w: w + 2 * padding, h: h + 2 * padding })
  })
  return [frame, aim] as const
}
