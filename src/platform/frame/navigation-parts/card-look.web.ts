import type { StackCardInterpolationProps, StackCardStyleInterpolator } from '@react-navigation/stack'
import { Animated, Easing } from 'react-native'
import { readStyle } from './moving-values.web'

export type Curve = { duration?: number; easing?: (time: number) => number }
type Way = { from: number; to: number; curve: Curve }

/**
 * How the card and the shade below it look at this moment. Another screen that comes over the card may bring another way
 * to move it, and nothing of the former may stay: so what a way leaves out is said too.
 */
export const readLook = ({ containerStyle, cardStyle, overlayStyle }: ReturnType<StackCardStyleInterpolator>) => [
  { transform: 'none', opacity: 1, ...readStyle({ ...containerStyle, ...cardStyle }) },
  { transform: 'none', opacity: 0, ...readStyle(overlayStyle ?? {}) },
]

/** Anything else would have to be drawn by the page again. */
const keepMotion = ({ transform, opacity }: Keyframe): Keyframe => ({ transform, opacity })

/** The browser fills in what lies between these moments. */
const MOMENTS = Array.from({ length: 17 }, (_, index) => index / 16)

/** All that a card and its shade will look like on the way, so that the browser can move them by itself. */
export function filmCard(
  interpolate: StackCardStyleInterpolator,
  movement: StackCardInterpolationProps,
  { from, to, curve: { easing = Easing.inOut(Easing.ease) } }: Way,
) {
  const progress = new Animated.Value(from)
  const look = interpolate({ ...movement, current: { progress: progress as never } })
  const pictures = MOMENTS.map(moment => {
    progress.setValue(from + (to - from) * easing(moment))
    return readLook(look).map(keepMotion)
  })
  return [pictures.map(([card]) => card), pictures.map(([, shade]) => shade)]
}
