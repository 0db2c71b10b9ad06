import type { View } from 'react-native'
import type { Frame } from './places'

export type Measure = () => Promise<Frame | null>

export const measureView = (view: View | null) =>
  new Promise<Frame | null>(resolve => {
    if (view) view.measureInWindow((x, y, w, h) => resolve({ x, y, w, h }))
    else resolve(null)
  })

const PAUSE_MS = 100
const MAX_PAUSES = 10

/** Measures a view once it has stopped moving, for example after scrolling. */
export async function measureAtRest(measure: Measure): Promise<Frame | null> {
  let last = await measure()
  for (let pauses = 0; last && pauses < MAX_PAUSES; pauses++) {
    await new Promise(resolve => setTimeout(resolve, PAUSE_MS))
    const next = await measure()
    if (next && isSamePlace(last, next)) return next
    last = next
  }
  return last
}

const isSamePlace = (one: Frame, other: Frame) => Math.abs(one.x - other.x) < 1 && Math.abs(one.y - other.y) < 1
