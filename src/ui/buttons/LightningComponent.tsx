/*
 * Moves a tilted, half-transparent band over its parent in an endless loop. The box and the band
 * report their sizes through `onLayout`; once both are known, the animation starts and drives
 * `progress` from 0 to 1. The render turns `progress` into a horizontal shift that depends on the
 * same sizes.
 */
import { memo, useMemo } from 'react'
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { delay, jump, sequence, timing } from '@/ui/animations/combinators'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'

type Props = {
  /** The pause before each sweep and the length of a sweep, in milliseconds. */
  timeout?: number
  duration?: number
  style?: StyleProp<ViewStyle>
  styleLight?: StyleProp<ViewStyle>
}

/** A band of light that sweeps across its parent again and again. */
export const LightningComponent = memo(function LightningComponent({
  timeout = 400,
  duration = 1500,
  style,
  styleLight,
}: Props) {
  const box = useGettingSize({ aroundChanges: true })
  const band = useGettingSize({ aroundChanges: true })
  // Must stay the same object between renders, because the running animation and the interpolation
  // share it.
  const progress = useMemo(() => new Animated.Value(0), [])
  const isMeasured = Boolean(band.width && box.height)

  useRepeatedAnimation(() => {
    // Before the first layout there are no sizes to compute a path from, so no animation is
    // started.
    if (!isMeasured) return null
    const sweep = timing(progress, { toValue: 1, duration, easing: Easing.inOut(Easing.ease) })
    // `jump` puts the band back to the start, or the second round would begin at 1 and show no
    // movement. With the defaults a round takes 400 + 1500 = 1900 ms.
    return sequence([jump(progress, 0), delay(timeout), sweep])
  }, [isMeasured, timeout, duration])

  // Long enough to cover the whole height although it is rotated.
  const length = 2 * (band.width ?? 0) + (box.height ?? 0)
  // A band of 20 in a box of 315 by 55 is 2 * 20 + 55 = 95 long and moves from -95 to 410, so it
  // starts and ends outside the box.
  const left = progress.interpolate({ inputRange: [0, 1], outputRange: [-length, (box.width ?? 0) + length] })
  return (
    <View style={[styles.box, style]} onLayout={box.handleLayout}>
      <Animated.View
        style={[styles.band, { height: length, transform: [{ translateX: left }, { rotate: '30deg' }] }, styleLight]}
        onLayout={band.handleLayout}
      />
    </View>
  )
})

/**
 * The box clips the band at its edges and takes no touches, so presses reach the button around it.
 */
const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, overflow: 'hidden', justifyContent: 'center', pointerEvents: 'none' },
  band: { width: dw(20), backgroundColor: COLORS.WHITE, opacity: 0.2 },
})
