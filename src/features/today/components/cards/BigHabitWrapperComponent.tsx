import { memo, useMemo, type ReactNode } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { dw } from '@/ui/theme/dimensions'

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
  /** `animValue` is 1 in the middle of the screen and 0 a card further. */
  children: (place: { animValue: AnimatedNumber }) => ReactNode
}

const SIDE_SCALE = 0.68

/** Makes a card smaller and draws it near to the middle one, the further it is away. */
export const BigHabitWrapperComponent = memo(function BigHabitWrapperComponent(props: Props) {
  const { index, width, scrollValue, isCurrent, animValueFadeIn: fade, style, children } = props
  const place = useMemo(() => createPlace(scrollValue, index, width), [scrollValue, index, width])
  const appearance = useMemo(() => createAppearance(isCurrent, fade), [isCurrent, fade])
  const transform = [...appearance.transform, { translateX: place.shift }, { scale: place.scale }]
  return (
    <Animated.View style={[style, { transform }, appearance.opacity && { opacity: appearance.opacity }]}>
      {children({ animValue: place.nearness })}
    </Animated.View>
  )
})

const along = (value: AnimatedNumber, inputRange: number[], outputRange: number[]) =>
  (value as Animated.Value).interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

function createPlace(scrollValue: Animated.Value, index: number, width: number) {
  const at = (...steps: number[]) => steps.map(step => (index + step) * width)
  const [far, near] = [width / 5, width / 10]
  return {
    nearness: along(scrollValue, at(-1, 0, 1), [0, 1, 0]),
    scale: along(scrollValue, at(-1, 0, 1), [SIDE_SCALE, 1, SIDE_SCALE]),
    shift: along(scrollValue, at(-1, -0.9, 0, 0.9, 1), [-far, -near, 0, near, far]),
  }
}

function createAppearance(isCurrent: boolean, fade?: AnimatedNumber) {
  if (!fade) return { transform: [] }
  if (isCurrent) return { opacity: fade, transform: [{ scale: along(fade, [0, 0.6], [0.95, 1]) }] }
  return {
    opacity: along(fade, [-1, 0, 1], [0, 1, 0]),
    transform: [{ translateX: along(fade, [-1, 0, 1], [dw(-20), 0, dw(20)]) }],
  }
}
