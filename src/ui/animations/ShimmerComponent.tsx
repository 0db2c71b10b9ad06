/*
 * Shows either the children or a rounded box across which a band of light runs from left to right.
 * The box clips a gradient strip of its own width, which one repeated animation moves from beyond
 * the left edge to beyond the right one in 1.5 seconds.
 */
import { memo, useState, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HORIZONTAL_GRADIENT } from '@/ui/theme/gradients'
import { jump, sequence, timing } from './combinators'
import { useRepeatedAnimation } from './use-repeated-animation'

/**
 * From left to right: edge, highlight, edge. The first colour also fills the box behind the strip,
 * so equal edge colours hide where the strip ends.
 */
type ThreeColors = readonly [string, string, string]

export const SHIMMER_THEMES = {
  GREEN: [COLORS.CLOUDY_BLUE, COLORS.DUCK_EGG_BLUE, COLORS.CLOUDY_BLUE],
  ORANGE: [COLORS.LIGHT_PEACH, COLORS.VERY_LIGHT_PINK_SIX, COLORS.LIGHT_PEACH],
  BROWN: [COLORS.PINKISH_GREY_3, COLORS.JUST_RIGHT, COLORS.PINKISH_GREY_3],
} as const satisfies Record<string, ThreeColors>

/**
 * Keeps the highlight narrow: the colours blend only between 35% and 65% of the strip's width.
 */
const SHIMMER_LOCATION = [0.35, 0.5, 0.65] as const

type Props = {
  /** Show the children instead of the placeholder. */
  isContentVisible?: boolean
  shimmerColors?: ThreeColors
  /** Size and corners of the placeholder. */
  shimmerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A shimmering placeholder for content that is loading. */
export const ShimmerComponent = memo(function ShimmerComponent({
  isContentVisible = false,
  shimmerColors = SHIMMER_THEMES.GREEN,
  shimmerStyle,
  style,
  contentStyle,
  children,
}: Props) {
  return (
    <View style={style}>
      {isContentVisible ? (
        <View style={contentStyle}>{children}</View>
      ) : (
        <Placeholder colors={shimmerColors} style={shimmerStyle} />
      )}
    </View>
  )
})

/**
 * A component of its own, so that the animation is mounted only while the placeholder is shown,
 * not with the content.
 */
function Placeholder({ colors, style }: { colors: ThreeColors; style: StyleProp<ViewStyle> }) {
  // At 0 the strip lies outside the box, so with reduced motion only the plain background is seen.
  const [progress] = useState(() => new Animated.Value(0))
  useRepeatedAnimation(
    () => sequence([jump(progress, 0), timing(progress, { toValue: 1, duration: 1500, easing: Easing.linear })]),
    [progress],
  )
  const { width } = StyleSheet.flatten([styles.box, style])
  // A width such as '50%' is no number to calculate with, so the strip then gets a fixed width.
  // For a width of 200 it moves from -200 to 200 and covers the box exactly at half time.
  const way = typeof width === 'number' ? width : dw(375)
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-way, way] })
  return (
    <View style={[styles.box, { backgroundColor: colors[0] }, style]}>
      <Animated.View style={[styles.light, { width: way, transform: [{ translateX }] }]}>
        <LinearGradient {...HORIZONTAL_GRADIENT} colors={colors} locations={SHIMMER_LOCATION} style={styles.light} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: dw(200), height: dw(20), borderRadius: dw(15), overflow: 'hidden' },
  light: { flex: 1 },
})
