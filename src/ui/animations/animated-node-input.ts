import type { Animated } from 'react-native'

/** A moving number: an `Animated.Value`, or something computed from one. */
export type AnimatedNodeInput = Animated.AnimatedInterpolation<number>
