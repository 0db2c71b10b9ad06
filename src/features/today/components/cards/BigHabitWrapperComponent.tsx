import { memo, useMemo, type ReactNode } from 'react'
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import type { SlotMotion } from './scripted-slot-motion'
import { createSlotMotion } from './slot-motion'

type AnimatedNumber = Animated.Value | Animated.AnimatedInterpolation<number>

type Props = {
  index: number
  width: number
  /** The offset of the list. */
  scrollValue: Animated.Value
  isCurrent: boolean
  /** While a new card appears: from 0 to 1 for itself, from -1 or 1 to 0 for its neighbours. */
  animValueFadeIn?: AnimatedNumber
  style?: StyleProp<ViewStyle>
  /** `styleRing` lets something come up as the card reaches the middle. */
  children: (place: { styleRing: SlotMotion['ring'] }) => ReactNode
}

/** Makes a card smaller and draws it near to the middle one, the further it is away. */
export const BigHabitWrapperComponent = memo(function BigHabitWrapperComponent(props: Props) {
  const { index, width, scrollValue, isCurrent, animValueFadeIn, style, children } = props
  const motion = useMemo(() => createSlotMotion(scrollValue, index, width), [scrollValue, index, width])
  const appearance = useMemo(() => createAppearance(isCurrent, animValueFadeIn), [isCurrent, animValueFadeIn])
  return (
    <View style={motion.slot}>
      <Animated.View style={appearance}>
        <Animated.View style={[style, motion.card]}>{children({ styleRing: motion.ring })}</Animated.View>
      </Animated.View>
    </View>
  )
})

function createAppearance(isCurrent: boolean, fade?: AnimatedNumber) {
  if (!fade) return undefined
  const along = (inputRange: number[], outputRange: number[]) =>
    (fade as Animated.Value).interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  if (isCurrent) return { opacity: fade, transform: [{ scale: along([0, 0.6], [0.95, 1]) }] }
  return {
    opacity: along([-1, 0, 1], [0, 1, 0]),
    transform: [{ translateX: along([-1, 0, 1], [dw(-20), 0, dw(20)]) }],
  }
}
