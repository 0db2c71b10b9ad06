/*
 * Draws two translucent discs on top of each other, both scaled by one animated value: the first
 * directly, the second by its mirror image. The repeated sequence takes that value to 1 and back
 * to 0, one second each way.
 */
import { useMemo } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { sequence, timing } from './combinators'
import { useRepeatedAnimation } from './use-repeated-animation'

type Props = { size?: number; color?: string }

const SWELL = { duration: 1000, easing: Easing.inOut(Easing.ease) }

/** A loading indicator: two circles that grow and shrink in turn. */
export function DoubleBounceLoader({ size = dw(20), color = COLORS.WHITE }: Props) {
  // Starts at 0.2 rather than 0 so that both discs can be seen, at scales 0.2 and 0.8, when
  // reduced motion keeps the animation from starting.
  const swell = useMemo(() => new Animated.Value(0.2), [])
  useRepeatedAnimation(
    () => sequence([timing(swell, { ...SWELL, toValue: 1 }), timing(swell, { ...SWELL, toValue: 0 })]),
    [swell],
  )
  const disc = { backgroundColor: color, borderRadius: size / 2 }
  // Mirrors the scale: 0.2 becomes 0.8.
  const shrink = swell.interpolate({ inputRange: [0, 1], outputRange: [1, 0] })
  return (
    <View role="progressbar" aria-label={t('CONTROLS.LOADING')} style={{ width: size, height: size }}>
      <Animated.View style={[styles.disc, disc, { transform: [{ scale: swell }] }]} />
      <Animated.View style={[styles.disc, disc, { transform: [{ scale: shrink }] }]} />
    </View>
  )
}

const styles = StyleSheet.create({ disc: { ...StyleSheet.absoluteFill, opacity: 0.6 } })
