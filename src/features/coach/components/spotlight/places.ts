/** A rectangle in window coordinates. */
export type Frame = { x: number; y: number; w: number; h: number }

type Range = { start: number; end: number }

/** Shifts a position so that the view fits into the range. If it is longer than the range, its start stays visible. */
export const keepInside = (place: number, length: number, { start, end }: Range) =>
  Math.max(start, Math.min(place, end - length))

/** The top position of a message: below the highlighted frame, or above it if there is no space below. */
export function placeMessage(highlight: Frame, height: number, gap: number, range: Range): number {
  const below = highlight.y + highlight.h + gap
  const above = highlight.y - gap - height
  if (below + height > range.end && above >= range.start) return above
  return keepInside(below, height, range)
}
