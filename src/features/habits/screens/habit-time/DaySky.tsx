/*
 * Draws a sky in which the sun or the moon moves along an arc to the chosen time. The time becomes
 * an hour with fractions, and one animated value that follows it drives the position and opacity
 * of both lights. Positions are computed in advance for each half hour and interpolated between.
 */
import { useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { minutesOf } from '@/core/dates/time'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { dw } from '@/ui/theme/dimensions'

/** Shows the sun or the moon at its position for the chosen time. */
export function DaySky({ time }: { time: string }) {
  // 21:30 becomes 21.5. With reduced motion the light jumps there at once.
  const value = useFollowingValue(minutesOf(time) / 60, { duration: isMotionReduced() ? 0 : 500 })
  const [places] = useState(() => ({ sun: follow(value, sunAt), moon: follow(value, moonAt) }))

  return (
    <View aria-hidden style={styles.sky}>
      <Image source={require('./day-path.webp')} style={styles.path} />
      <Animated.View style={[styles.light, places.sun, { opacity: value.interpolate(BY_DAY) }]}>
        <Image source={require('./sun.png')} style={styles.picture} />
      </Animated.View>
      <Animated.View style={[styles.light, places.moon, { opacity: value.interpolate(BY_NIGHT) }]}>
        <Image source={require('./moon.png')} style={styles.picture} />
      </Animated.View>
    </View>
  )
}

const HOURS = Array.from({ length: 49 }, (_, index) => index / 2)
/**
 * The lights change over within a tenth of an hour: at 5.95 both are half visible.
 */
const DAWN_AND_DUSK = [5.9, 6, 17.9, 18]
const BY_DAY = { inputRange: DAWN_AND_DUSK, outputRange: [0, 1, 1, 0] }
const BY_NIGHT = { inputRange: DAWN_AND_DUSK, outputRange: [1, 0, 0, 1] }

/**
 * Position between rising (0) and setting (1), limited so that they stay above the hills. While hidden, they return to
 * the start.
 */
const sunAt = (hour: number) => Math.max(0.08, Math.min((hour - 6) / 12, 0.92))
/**
 * The moon runs twelve hours apart from the sun: at 0:00 it is at 0.5, the top of the arc. Its
 * jump back to the start falls between 11.5 and 12, when it is hidden.
 */
const moonAt = (hour: number) => sunAt((hour + 12) % 24)

const SIZE = 60

/** Moves them along the half ellipse of dots in the picture. */
function follow(value: Animated.Value, at: typeof sunAt) {
  const interpolate = (place: (angle: number) => number) =>
    value.interpolate({
      inputRange: HOURS,
      outputRange: HOURS.map(hour => dw(place(Math.PI * at(hour)) - SIZE / 2)),
    })
  // Half of SIZE is subtracted to place the centre on the arc. At 12:00 the sun's angle is a right
  // angle, so its left edge is at 157.5 and its top at -2, before scaling.
  return {
    transform: [
      { translateX: interpolate(angle => 187.5 - 148 * Math.cos(angle)) },
      { translateY: interpolate(angle => 128 - 100 * Math.sin(angle)) },
    ],
  }
}

const styles = StyleSheet.create({
  sky: { width: dw(375), height: dw(150), pointerEvents: 'none' },
  path: { width: dw(375), height: dw(150) },
  light: { position: 'absolute', top: 0, left: 0 },
  picture: { width: dw(SIZE), height: dw(SIZE) },
})
