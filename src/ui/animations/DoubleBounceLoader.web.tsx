/*
 * Draws two translucent discs that share one pair of CSS keyframes and differ only in direction,
 * so one grows while the other shrinks. With reduced motion the same styles are frozen instead of
 * played.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { useReducedMotion } from './reduced-motion'

/** The same as on phones, but animated by CSS: in JavaScript each frame would render the circles again. */
export function DoubleBounceLoader({ size = dw(20), color = COLORS.WHITE }: { size?: number; color?: string }) {
  const isStill = useReducedMotion()
  // `still` comes after `disc` to add its pause. The second circle then overrides only the
  // direction, so it is paused too.
  const disc = [styles.disc, { backgroundColor: color, borderRadius: size / 2 }, isStill && styles.still]
  return (
    <View role="progressbar" aria-label={t('CONTROLS.LOADING')} style={{ width: size, height: size }}>
      <View style={disc} />
      <View style={[disc, styles.second]} />
    </View>
  )
}

/**
 * The negative delay of `still` freezes the one-second run at its middle, where both directions
 * give scale 0.5.
 */
const styles = StyleSheet.create({
  disc: {
    ...StyleSheet.absoluteFill,
    opacity: 0.6,
    animationKeyframes: { '0%': { transform: 'scale(0)' }, '100%': { transform: 'scale(1)' } },
    animationDuration: '1s',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
  second: { animationDirection: 'alternate-reverse' } as ViewStyle,
  still: { animationPlayState: 'paused', animationDelay: '-0.5s' } as ViewStyle,
})
