import type { Animated } from 'react-native'
import { dh } from '@/ui/theme/dimensions'

/** A card drops into its place while it comes, and is there before it is quite opaque. */
export const getBaseAnimation = (value: Animated.Value) => ({
  opacity: value,
  transform: [
    { translateY: value.interpolate({ inputRange: [0, 0.8], outputRange: [dh(-10), 0], extrapolate: 'clamp' }) },
  ],
})
