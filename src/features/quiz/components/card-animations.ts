import type { Animated } from 'react-native'
import { dh } from '@/ui/theme/dimensions'

/** A card slides into place while it fades in, and arrives before it is fully opaque. */
export const getBaseAnimation = (value: Animated.Value) => ({
  opacity: value,
  transform: [
    { translateY: value.interpolate({ inputRange: [0, 0.8], outputRange: [dh(-10), 0], extrapolate: 'clamp' }) },
  ],
})
