import type { ComponentProps } from 'react'
import type { Animated, ViewStyle } from 'react-native'

/** The size of a card that lies one place beside the middle. */
export const SIDE_SCALE = 0.68

/** How far a card is drawn to the middle, as a part of its width, by how many places the list is past it. */
export const SIDE_SHIFTS = [
  { place: -1, shift: -0.2 },
  { place: -0.9, shift: -0.1 },
  { place: 0, shift: 0 },
  { place: 0.9, shift: 0.1 },
  { place: 1, shift: 0.2 },
]

type AnimatedStyle = ComponentProps<typeof Animated.View>['style']

/** Styles that change with the place of a slot in its list. */
export type SlotMotion = {
  slot: ViewStyle | undefined
  card: AnimatedStyle
  /** Comes up as the card reaches the middle. */
  ring: AnimatedStyle
}

export function createScriptedMotion(scrollValue: Animated.Value, index: number, width: number): SlotMotion {
  const along = (places: number[], outputRange: number[]) =>
    scrollValue.interpolate({
      inputRange: places.map(place => (index + place) * width),
      outputRange,
      extrapolate: 'clamp',
    })
  const translateX = along(
    SIDE_SHIFTS.map(({ place }) => place),
    SIDE_SHIFTS.map(({ shift }) => shift * width),
  )
  return {
    slot: undefined,
    card: { transform: [{ translateX }, { scale: along([-1, 0, 1], [SIDE_SCALE, 1, SIDE_SCALE]) }] },
    ring: { opacity: along([-1, 0, 1], [0, 1, 0]) },
  }
}
