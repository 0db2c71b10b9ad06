import { Animated } from 'react-native'

export type Movement = Animated.TimingAnimationConfig & { toValue: number }

/** Sends a value on its way. Phones move places and fadings by themselves, beside the scripts. */
export const moveValue = (value: Animated.Value, movement: Movement) => Animated.timing(value, movement)
