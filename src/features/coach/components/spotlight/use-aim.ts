import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'
import { measureAtRest, type Measure } from './measure'
import { ALIGN, alignIn, keepInside, type Align, type Frame } from './places'

export type AimOptions = {
  /** Where the thing that is explained lies on the window. */
  getPositionContent?: Measure
  alignByX?: boolean
  alignByY?: boolean
  /** Brings the thing to where the copy lies by itself, by scrolling its screen. */
  alignWithScroll?: boolean
  scrollTo?: (point: { x?: number; y?: number }) => void
  getScrollValueX?: () => number
  getScrollValueY?: () => number
  wrapperPadding?: number
  /** Where the copy lies by itself: its place on the window within these margins. */
  horizontalAlign?: Align
  verticalAlign?: Align
  wrapperOffsetTop?: number
  wrapperOffsetLeft?: number
  wrapperOffsetRight?: number
  wrapperOffsetBottom?: number
}

const NOT_SCROLLED = () => 0

/** Finds the place of the lit copy: exactly over the thing itself, its padding around it. */
export function useAim(options: AimOptions) {
  const { getPositionContent, alignByX = false, alignByY = true, wrapperPadding: padding = dw(10) } = options
  const { alignWithScroll = false, scrollTo, getScrollValueX = NOT_SCROLLED, getScrollValueY = NOT_SCROLLED } = options
  const [frame, setFrame] = useState<Frame | null>(null)
  const { width, height } = useWindowDimensions()

  const placeByItself = ({ w, h }: Frame) => {
    const { wrapperOffsetTop = 0, wrapperOffsetBottom = 0, wrapperOffsetLeft = 0, wrapperOffsetRight = 0 } = options
    const rows = { start: wrapperOffsetTop, end: height - wrapperOffsetBottom }
    const columns = { start: wrapperOffsetLeft, end: width - wrapperOffsetRight }
    return {
      x: alignIn(columns, w, options.horizontalAlign ?? ALIGN.CENTER),
      y: alignIn(rows, h, options.verticalAlign ?? ALIGN.CENTER),
    }
  }
  const aim = useLatestCallback(async () => {
    if (!getPositionContent || !(alignByX || alignByY) || (alignWithScroll && !scrollTo)) return
    if (alignWithScroll) {
      const thing = await getPositionContent()
      if (!thing) return
      const { x, y } = placeByItself(thing)
      scrollTo?.({
        x: alignByX ? Math.max(0, thing.x - x + getScrollValueX()) : undefined,
        y: alignByY ? Math.max(0, thing.y - y + getScrollValueY()) : undefined,
      })
    }
    const thing = await measureAtRest(getPositionContent)
    if (!thing) return
    const { w, h } = thing
    const own = placeByItself(thing)
    // A thing that is half off the window must still be seen and pressed whole.
    const x = alignByX ? keepInside(thing.x, w, { start: 0, end: width }) : own.x
    const y = alignByY ? keepInside(thing.y, h, { start: 0, end: height }) : own.y
    setFrame({ x: x - padding, y: y - padding, w: w + 2 * padding, h: h + 2 * padding })
  })
  return [frame, aim] as const
}
