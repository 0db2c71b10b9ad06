import { memo, useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS } from '@/ui/theme/colors'

type Props = {
  /** Side length of the square that contains the ring. */
  size: number
  /** From 0, empty, to 1, full. */
  value: Animated.Value
}

// Radii in relation to the size. The filled ring is a little narrower than the track's picture, whose edges stay
// visible.
const OUTER = 136 / 276
const INNER = 123.7 / 276
/** The half discs reach under the rim, because after a rotation their edges don't match exactly. */
const FILLED = (OUTER + 0.5) / 2

const START_COLOR = COLORS.DUSTY_ORANGE
const END_COLOR = COLORS.SANDY_BROWN

/** The ring around a habit, filled clockwise from the top. */
export const ProgressRing = memo(function ProgressRing({ size, value }: Props) {
  return (
    <View style={[styles.track, { borderRadius: size / 2 }]}>
      <OwnPicture source={require('../progress-habit-place.webp')} style={styles.picture} fadeDuration={0} />
      <Filling size={size} value={value} />
    </View>
  )
})

/**
 * Two half discs rotate into view. Rotations run smoothly even on slow phones, whereas an arc of growing length would
 * be redrawn for every frame.
 */
function Filling({ size, value }: Props) {
  const motion = useMemo(() => createMotion(value), [value])
  const tip = size * (OUTER - INNER)
  const tipStyle = [
    styles.tip,
    { width: tip, height: tip, borderRadius: tip / 2, left: (size - tip) / 2, top: size * (0.5 - OUTER) },
  ]
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.isBegun }]}>
      <HalfDisc isFirst size={size} turn={motion.firstHalf} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.isBeyondHalf }]}>
        <HalfDisc size={size} turn={motion.secondHalf} />
      </Animated.View>
      <View style={[tipStyle, { backgroundColor: START_COLOR }]} />
      <Animated.View style={[tipStyle, { backgroundColor: END_COLOR, opacity: motion.nearness }]} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate: motion.tip }] }]}>
        <View style={[tipStyle, { backgroundColor: END_COLOR }]} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.isFull }]}>
        <LinearGradient colors={[START_COLOR, END_COLOR]} style={disc(size, FILLED)} />
      </Animated.View>
      <View style={[styles.hole, disc(size, INNER)]} />
      <View style={[styles.rim, disc(size, 0.5), { borderWidth: size * (0.5 - OUTER) }]} />
    </Animated.View>
  )
}

const disc = (size: number, radius: number) => ({
  width: 2 * size * radius,
  height: 2 * size * radius,
  borderRadius: size * radius,
  margin: size * (0.5 - radius),
})

function createMotion(value: Animated.Value) {
  const interpolate = <To extends string | number>(inputRange: number[], outputRange: To[]) =>
    value.interpolate({ inputRange, outputRange: outputRange as string[], extrapolate: 'clamp' })
  return {
    isBegun: interpolate([0, 0.05], [0, 1]),
    isBeyondHalf: interpolate([0.5, 0.501], [0, 1]),
    firstHalf: interpolate([0, 0.5], ['0deg', '180deg']),
    secondHalf: interpolate([0.5, 1], ['0deg', '180deg']),
    tip: interpolate([0, 1], ['0deg', '360deg']),
    /** The gradient ends at the moving tip, so the start has the end colour while the tip is near. */
    nearness: interpolate([0, 0.5], [1, 0]),
    /** A full ring has no visible tip. */
    isFull: interpolate([0.96, 1], [0, 1]),
  }
}

type HalfDiscProps = { isFirst?: boolean; size: number; turn: Animated.AnimatedInterpolation<string> }

/**
 * Clips one half of the ring; a half disc rotates into it from the other half. It is one unit too wide, otherwise a gap
 * would show between the halves.
 */
function HalfDisc({ isFirst = false, size, turn }: HalfDiscProps) {
  const middle = size / 2
  const left = isFirst ? middle - 1 : 0
  const radius = size * FILLED
  const half = isFirst
    ? { left: middle - radius, borderTopLeftRadius: radius, borderBottomLeftRadius: radius }
    : { left: middle, borderTopRightRadius: radius, borderBottomRightRadius: radius }
  const shape = [styles.half, half, { top: middle - radius, width: radius, height: 2 * radius }]
  return (
    <View style={[styles.window, { left, width: middle + 1 }]}>
      <Animated.View style={{ width: size, height: size, left: -left, transform: [{ rotate: turn }] }}>
        {isFirst ? <LinearGradient colors={[END_COLOR, START_COLOR]} style={shape} /> : <View style={shape} />}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  track: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  picture: { width: '100%', height: '100%' },
  window: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
  half: { position: 'absolute', backgroundColor: END_COLOR },
  hole: { position: 'absolute', backgroundColor: COLORS.LIGHT_PEACH },
  rim: { position: 'absolute', borderColor: COLORS.LIGHT_PEACH },
  tip: { position: 'absolute' },
})
