/*
 * Draws a night scene from stacked pictures, where later ones cover earlier ones. A single
 * animated value follows `progress` and drives both the boat's offset and the strength of the
 * dawn, so the two stay in step. The beam runs on its own value, independent of `progress`, and is
 * mounted only when `isLow` is false.
 */
import { useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { sequence, timing } from '@/ui/animations/combinators'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'

const STARS = require('./stars.webp') as Picture
const BEAM = require('./beam.webp') as Picture
const FIRST_LIGHT = require('./first-light.webp') as Picture
const BAY = require('./night.webp') as Picture
const BOAT = require('./boat.png') as Picture

type Props = {
  /** From 0 to 1: the position of the boat, and the dawn. */
  progress: number
  /** Shows only the upper part, without stars. */
  isLow?: boolean
}

/** The background of the first questions. With each answer a boat moves closer to the lighthouse. */
export function NightBay({ progress, isLow = false }: Props) {
  const position = useFollowingValue(progress, { duration: 600, easing: Easing.ease })
  // At a progress of 0.5 the boat is halfway between both offsets, and the dawn has an opacity of
  // 0.56. Interpolation continues past its input range by default, so a progress above 1 would
  // carry the boat beyond `dw(176)`.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [dw(8), dw(176)] })
  const opacity = position.interpolate({ inputRange: [0, 1], outputRange: [0.12, 1] })
  return (
    <View aria-hidden style={[styles.bay, isLow && styles.low]}>
      <Animated.Image source={FIRST_LIGHT} style={[styles.picture, { opacity }]} />
      {!isLow && <Image source={STARS} style={styles.picture} />}
      {!isLow && <Beam />}
      <Image source={BAY} style={styles.picture} />
      <Animated.Image source={BOAT} style={[styles.boat, { transform: [{ translateX }] }]} />
    </View>
  )
}

/** The light beam, which swings slightly. */
function Beam() {
  // The initializer function creates the value once, so re-rendering doesn't replace the value
  // that the animation is moving.
  const [turn] = useState(() => new Animated.Value(0))
  const move = (toValue: number) => timing(turn, { toValue, duration: 3000, easing: Easing.inOut(Easing.ease) })
  // Ends where it began, so a repetition starts without a jump. One swing there and back takes 6
  // seconds.
  useRepeatedAnimation(() => sequence([move(1), move(0)]), [])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '4deg'] })
  return <Animated.Image source={BEAM} style={[styles.picture, styles.beam, { transform: [{ rotate }] }]} />
}

/**
 * The bay ignores touches, so it can't block controls. `low` sinks it by 78 of its 260 units,
 * which leaves the upper 182 above the parent's bottom edge.
 */
const styles = StyleSheet.create({
  bay: { position: 'absolute', bottom: 0, left: 0, width: dw(375), height: dw(260), pointerEvents: 'none' },
  low: { bottom: -dw(78) },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // The position of the lamp.
  beam: { transformOrigin: [dw(318), dw(119.5), 0] },
  boat: { position: 'absolute', top: dw(119), width: dw(64), height: dw(64) },
})
