import { useEffect, useState } from 'react'
import { Animated, Easing, type EasingFunction } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

/** An animated value that runs to 1 when `isShown` is set, and back to 0. */
export function useFading(isShown: boolean, duration: number, easing: EasingFunction = Easing.linear) {
  const [value] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  useEffect(() => {
    void controller.start(timing(value, { toValue: isShown ? 1 : 0, duration, easing }))
  }, [controller, value, isShown, duration, easing])
  return value
}
