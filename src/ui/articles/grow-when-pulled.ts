import type { Animated } from 'react-native'
import { between } from '@/ui/animations/between'

/** The transform of a picture at the top of a page: it grows up to twice its size while the page is overscrolled. */
export function growWhenPulled(scrollValue: Animated.Value, height: number) {
  const follow = (pulled: number, atRest: number) => between(scrollValue, -height, 0, pulled, atRest)
  return [{ translateY: follow(-height / 2, 0) }, { scale: follow(2, 1) }]
}
