import { memo, useMemo, type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { IS_WEB } from '@/platform/device/os'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { dw } from '@/ui/theme/dimensions'
import { BIG_HABIT_MARGIN_ITEM } from '../card-sizes'

export type AnimatedStyle = ComponentProps<typeof Animated.View>['style']

type Props = {
  index: number
  width: number
  /** The scroll offset of the list. */
  scrollValue: Animated.Value
  isCurrent: boolean
  /** While a new card appears: from 0 to 1 for itself, from -1 or 1 to 0 for its neighbours. */
  animValueFadeIn?: AnimatedNodeInput
  style?: StyleProp<ViewStyle>
  /** `styleRing` fades something in as the card moves to the centre. */
  children: (place: { styleRing: AnimatedStyle }) => ReactNode
}

/** Scales a card down and pulls it towards the centre, the further away it is. */
export const BigHabitWrapperComponent = memo(function BigHabitWrapperComponent(props: Props) {
  const { index, width, scrollValue, isCurrent, animValueFadeIn, style, children } = props
  const scrollStyles = useMemo(
    () => (HAS_SCROLL_TIMELINE ? scrollTimelineStyles : createScrollStyles(scrollValue, index, width)),
    [scrollValue, index, width],
  )
  const appearance = useMemo(() => createAppearance(isCurrent, animValueFadeIn), [isCurrent, animValueFadeIn])
  return (
    <View style={HAS_SCROLL_TIMELINE && scrollTimelineStyles.slot}>
      <Animated.View style={appearance}>
        <Animated.View style={[style, scrollStyles.card]}>{children({ styleRing: scrollStyles.ring })}</Animated.View>
      </Animated.View>
    </View>
  )
})

/** The scale of a card next to the centred one. */
const SIDE_SCALE = 0.68

/** How far a card is pulled towards the centre, in card widths, by its distance from there in cards. */
const SHIFTS = [
  { place: -1, shift: -0.2 },
  { place: -0.9, shift: -0.1 },
  { place: 0, shift: 0 },
  { place: 0.9, shift: 0.1 },
  { place: 1, shift: 0.2 },
]

function createScrollStyles(scrollValue: Animated.Value, index: number, width: number) {
  const along = (places: number[], outputRange: number[]) =>
    scrollValue.interpolate({
      inputRange: places.map(place => (index + place) * width),
      outputRange,
      extrapolate: 'clamp',
    })
  const translateX = along(
    SHIFTS.map(({ place }) => place),
    SHIFTS.map(({ shift }) => shift * width),
  )
  const scale = along([-1, 0, 1], [SIDE_SCALE, 1, SIDE_SCALE])
  return { card: { transform: [{ translateX }, { scale }] }, ring: { opacity: along([-1, 0, 1], [0, 1, 0]) } }
}

/**
 * Newer browsers can run these animations from the scroll position in CSS. In JavaScript, the fallback for older ones,
 * a swipe takes 2.5 times the work and drops half of its frames on a slow computer.
 */
const HAS_SCROLL_TIMELINE = IS_WEB && Boolean(globalThis.CSS?.supports?.('animation-timeline: --slot'))

const followSlot = (keyframes: object) =>
  ({
    // In an array, because an animated view would search a plain object for animated values.
    animationKeyframes: [keyframes],
    animationTimeline: '--slot',
    animationTimingFunction: 'linear',
    animationFillMode: 'both',
    animationDuration: '1ms',
  }) as ViewStyle

const scrollTimelineStyles = StyleSheet.create({
  slot: {
    viewTimelineName: '--slot',
    viewTimelineAxis: 'inline',
    viewTimelineInset: `${BIG_HABIT_MARGIN_ITEM}px`,
  } as ViewStyle,
  card: followSlot(
    Object.fromEntries(
      SHIFTS.map(({ place, shift }) => {
        const scale = 1 - Math.abs(place) * (1 - SIDE_SCALE)
        return [`${50 + 50 * place}%`, { transform: `translateX(${100 * shift}%) scale(${scale})` }]
      }),
    ),
  ),
  ring: followSlot({ '0%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 0 } }),
})

function createAppearance(isCurrent: boolean, fade?: AnimatedNodeInput) {
  if (!fade) return undefined
  const along = (inputRange: number[], outputRange: number[]) =>
    fade.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  if (isCurrent) return { opacity: fade, transform: [{ scale: along([0, 0.6], [0.95, 1]) }] }
  return {
    opacity: along([-1, 0, 1], [0, 1, 0]),
    transform: [{ translateX: along([-1, 0, 1], [dw(-20), 0, dw(20)]) }],
  }
}
