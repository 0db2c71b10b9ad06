import { StyleSheet, type Animated, type ViewStyle } from 'react-native'
import { toPageStyle, type Style } from '../page-style.web'

/** Any value of the toolkit that moves, with what its types leave out. */
export type Moving = Animated.AnimatedInterpolation<number> & {
  __getValue: () => number
  __attach: () => void
  __detach: () => void
}

/** Calls back at every step. The toolkit's own listeners are silent while nothing is drawn with a value. */
export function listen(value: Moving, listener: () => void) {
  value.__attach()
  const id = value.addListener(listener)
  return () => {
    value.removeListener(id)
    value.__detach()
  }
}

const isMoving = (value: object): value is Moving => '__getValue' in value

function stop(style: unknown): unknown {
  if (typeof style !== 'object' || !style) return style
  if (isMoving(style)) return style.__getValue()
  if (Array.isArray(style)) return style.map(stop)
  return Object.fromEntries(Object.entries(style).map(([name, value]) => [name, stop(value)]))
}

/** What a moving style looks like at this moment, as the page writes it. */
export const readStyle = (style: unknown): Keyframe =>
  toPageStyle(StyleSheet.flatten(stop(style) as ViewStyle) as Style)
