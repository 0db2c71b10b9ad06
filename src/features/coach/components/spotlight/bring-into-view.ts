import { measureAtRest, type Measure } from './measure'
import type { Frame } from './places'

type Options = {
  measure: Measure
  /** Scrolls the screen to that distance from its top. */
  scrollTo?: (point: { y: number }) => void
  /** The part of the window where things can be seen. */
  top: number
  bottom: number
}

/** Scrolls only if it must. The answer is where the thing lies then. */
export async function bringIntoView({ measure, scrollTo, top, bottom }: Options): Promise<Frame | null> {
  const frame = await measureAtRest(measure)
  if (!frame || !scrollTo || (frame.y >= top && frame.y + frame.h <= bottom)) return frame
  // Nobody tells how far the screen is scrolled, so the way is counted from its top.
  scrollTo({ y: 0 })
  const atTop = await measureAtRest(measure)
  const hidden = atTop ? atTop.y + atTop.h - bottom : 0
  if (hidden <= 0) return atTop
  scrollTo({ y: hidden })
  return measureAtRest(measure)
}
