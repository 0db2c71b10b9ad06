import type { Animated } from 'react-native'

/** An `Animated.Value`, or an interpolation of one. */
export type AnimatedNodeInput = Animated.AnimatedInterpolation<number>
