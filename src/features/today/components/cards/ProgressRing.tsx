import { LinearGradient } from 'expo-linear-gradient'
import { memo, useMemo } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

type Props = {
  /** Of the square that it fills. */
  size: number
  /** From 0, empty, to 1, full. */
  value: Animated.Value
}

// As parts of the size: the filled ring lies within the drawn track and leaves a thin edge of it free on both sides.
const OUTER = 136 / 276
const INNER = 123.7 / 276

/**
 * The ring around a habit, filled clockwise from the top. Drawn from two half discs that turn into sight, because
 * turning is what even a slow phone draws smoothly; a line of growing length is drawn anew for every frame.
 */
export const ProgressRing = memo(function ProgressRing({ size, value }: Props) {
  const motion = useMemo(() => createMotion(value), [value])
  const tip = size * (OUTER - INNER)
  const tipStyle = [
    styles.tip,
    { width: tip, height: tip, borderRadius: tip / 2, left: (size - tip) / 2, top: size * (0.5 - OUTER) },
  ]
  const hole = { width: 2 * size * INNER, borderRadius: size * INNER, margin: size * (0.5 - INNER) }
  return (
    <View style={[styles.track, { borderRadius: size / 2 }]}>
      <Image source={require('../progress-habit-place.png')} style={styles.picture} fadeDuration={0} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.opacity }]}>
        <HalfDisc isRight size={size} turn={motion.firstHalf} />
        <HalfDisc size={size} turn={motion.secondHalf} />
        <View style={[styles.hole, hole]} />
        <View style={tipStyle} />
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate: motion.tip }] }]}>
          <View style={tipStyle}>
            <Animated.View style={[styles.lowerTip, { opacity: motion.depth }]} />
          </View>
        </Animated.View>
      </Animated.View>
    </View>
  )
})

type Turn = { there: Animated.AnimatedInterpolation<string>; back: Animated.AnimatedInterpolation<string> }

function createMotion(value: Animated.Value) {
  const turn = (inputRange: number[], degrees: number) =>
    value.interpolate({ inputRange, outputRange: ['0deg', `${degrees}deg`], extrapolate: 'clamp' })
  const half = (from: number): Turn => ({ there: turn([from, from + 0.5], 180), back: turn([from, from + 0.5], -180) })
  return {
    firstHalf: half(0),
    secondHalf: half(0.5),
    tip: turn([0, 1], 360),
    /** How far down the tip stands: it takes the colour of the disc there. */
    depth: value.interpolate({
      inputRange: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1],
      outputRange: [0, 0.15, 0.5, 0.85, 1, 0.85, 0.5, 0.15, 0],
      extrapolate: 'clamp',
    }),
    opacity: value.interpolate({ inputRange: [0, 0.05], outputRange: [0, 1], extrapolate: 'clamp' }),
  }
}

type HalfDiscProps = { isRight?: boolean; size: number; turn: Turn }

/**
 * A window on one half of the ring, into which the other half turns. The disc behind turns back by the same angle,
 * so that its colours stay where they are. Both windows reach a unit too far, else a line shows between the halves.
 */
function HalfDisc({ isRight = false, size, turn }: HalfDiscProps) {
  const near = { left: 0, width: size / 2 + 1 }
  const far = { left: size / 2 - 1, width: size / 2 + 1 }
  const window = isRight ? far : near
  const moving = isRight ? near : far
  const whole = { width: size, height: size }
  return (
    <View style={[styles.window, window]}>
      <Animated.View style={[styles.whole, whole, { left: -window.left, transform: [{ rotate: turn.there }] }]}>
        <View style={[styles.window, moving]}>
          <Animated.View style={[styles.whole, whole, { left: -moving.left, transform: [{ rotate: turn.back }] }]}>
            <LinearGradient
              {...VERTICAL_GRADIENT}
              colors={[UPPER_COLOR, LOWER_COLOR]}
              style={{ flex: 1, margin: size * (0.5 - OUTER), borderRadius: size * OUTER }}
            />
          </Animated.View>
        </View>
      </Animated.View>
    </View>
  )
}

const UPPER_COLOR = COLORS.DUSTY_ORANGE
const LOWER_COLOR = COLORS.SANDY_BROWN

const styles = StyleSheet.create({
  track: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  picture: { width: '100%', height: '100%' },
  window: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
  whole: { position: 'absolute', top: 0 },
  hole: { position: 'absolute', aspectRatio: 1, backgroundColor: COLORS.LIGHT_PEACH },
  tip: { position: 'absolute', overflow: 'hidden', backgroundColor: UPPER_COLOR },
  lowerTip: { flex: 1, backgroundColor: LOWER_COLOR },
})
