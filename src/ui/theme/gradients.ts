/** Directions for `LinearGradient`: downwards and to the right. Swap the two points for the opposite direction. */
export const VERTICAL_GRADIENT = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } } as const
export const HORIZONTAL_GRADIENT = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } } as const
