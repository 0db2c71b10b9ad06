/** From the first colour to the last: downwards, or to the right. Swap the two points for the other way round. */
export const VERTICAL_GRADIENT = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } } as const
export const HORIZONTAL_GRADIENT = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } } as const
