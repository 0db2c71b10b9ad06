import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

type Props = {
  scrollYAnimatedValue: AnimatedNodeInput
  /** The scroll offset at which the shadow is fully visible. */
  inputRange?: number
}

/** The shadow below a header. It appears once content scrolls under the header. */
export const ShadowComponent = memo(function ShadowComponent({ scrollYAnimatedValue, inputRange = dh(15) }: Props) {
  const opacity = between(scrollYAnimatedValue, 0, inputRange)
  return (
    <Animated.View style={[styles.band, { opacity }]}>
      <LinearGradient {...VERTICAL_GRADIENT} colors={SHADES} locations={[0, 0.25, 1]} style={styles.fill} />
    </Animated.View>
  )
})

/** Fades quickly at first. An even gradient would look like a grey band. */
const SHADES = [0.1, 0.03, 0].map(alpha => getColorAlpha(COLORS.BLACK, alpha)) as [string, string, string]

const styles = StyleSheet.create({
  band: { position: 'absolute', top: '100%', left: 0, right: 0, height: dh(20), pointerEvents: 'none' },
  fill: { flex: 1 },
})
