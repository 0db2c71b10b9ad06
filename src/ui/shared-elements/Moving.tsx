import { Animated } from 'react-native'
import type { MovingProps, Way } from './moving-types'

const STILL: Way = [1, 1]

/** A view whose transform follows the navigator's transition. */
export function Moving({ progress, x, y, scaleX = STILL, scaleY = STILL, opacity, style, children }: MovingProps) {
  const along = ([from, to]: Way) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' })
  const move = [
    { translateX: along(x) },
    { translateY: along(y) },
    { scaleX: along(scaleX) },
    { scaleY: along(scaleY) },
  ]
  return (
    <Animated.View
      style={[
        style,
        { transform: move, opacity: opacity ? progress.interpolate({ ...opacity, extrapolate: 'clamp' }) : 1 },
      ]}
    >
      {children}
    </Animated.View>
  )
}
