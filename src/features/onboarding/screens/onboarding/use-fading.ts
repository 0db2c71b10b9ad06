import { Easing, type EasingFunction } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'

/** An animated value that runs from 0 to 1 when `isShown` is set, and back to 0. */
export const useFading = (isShown: boolean, duration: number, easing: EasingFunction = Easing.linear) =>
  useFollowingValue(isShown, { from: 0, duration, easing })
