import type { View } from 'react-native'
import { WINDOW } from '@/ui/theme/dimensions'

export type Place = { x: number; y: number; width: number; height: number }

const measure = (view: View) =>
  new Promise<Place>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

/** Measures views relative to another one. */
export async function measureWithin(frame: View, views: View[]): Promise<Place[]> {
  const [origin, ...places] = await Promise.all([frame, ...views].map(measure))
  return places.map(place => ({ ...place, x: place.x - origin.x, y: place.y - origin.y }))
}

const isBesideWindow = ({ x, width }: Place) => x + width <= 0 || x >= WINDOW.width

/** Lists also render items outside the screen; those need no animation. */
export const isInSight = ({ from, to }: { from: Place; to: Place }) => !isBesideWindow(from) || !isBesideWindow(to)
