/** A box on the window. */
export type Frame = { x: number; y: number; w: number; h: number }

type Room = { start: number; end: number }

/** Moves what sticks out of the room back into it. What is longer than the room shows its beginning. */
export const keepInside = (place: number, length: number, { start, end }: Room) =>
  Math.max(start, Math.min(place, end - length))

/** The upper edge of a message below the lit box; above it where there is no room below. */
export function placeMessage(lit: Frame, height: number, gap: number, room: Room): number {
  const below = lit.y + lit.h + gap
  const above = lit.y - gap - height
  if (below + height > room.end && above >= room.start) return above
  return keepInside(below, height, room)
}
