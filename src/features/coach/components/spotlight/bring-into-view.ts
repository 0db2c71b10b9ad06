import { measureAtRest, type Measure } from './measure'
import type { Frame } from './places'

type Options = {
  measure: Measure
  /** Scrolls the screen to this offset. */
  scrollTo?: (point: { y: number }) => void
  /** The visible part of the window. */
  top: number
  bottom: number
}

/** Scrolls a view into sight if needed, and resolves to its position after that. */
export async function bringIntoView({ measure, scrollTo, top, bottom }: Options): Promise<Frame | null> {
  const frame = await measureAtRest(measure)
  if (!frame || !scrollTo || (frame.y >= top && frame.y + frame.h <= bottom)) return frame
  // The current scroll offset is unknown, so the target offset is measured from the top.
  scrollTo({ y: 0 })
  const atTop = await measureAtRest(measure)
  const hidden = atTop ? atTop.y + atTop.h - bottom : 0
  if (hidden <= 0) return atTop
  scrollTo({ y: hidden })
  return measureAtRest(measure)
}
