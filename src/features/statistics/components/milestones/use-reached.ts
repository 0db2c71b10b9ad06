import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

type Options = {
  isActive: boolean
  /** Replaces the hook's own animation. */
  animValue?: Animated.Value
  /** The value also drives a vector animation, which the native driver doesn't support. */
  hasDrawing: boolean
}

/** 0 for a future milestone, 1 for a reached one. Animated if it is reached while visible. */
export function useReached({ isActive, animValue, hasDrawing }: Options) {
  const controller = useAnimationController()
  const [own] = useState(() => new Animated.Value(isActive ? 1 : 0))
  useEffect(() => {
    if (animValue) return
    if (!isActive) return own.setValue(0)
    const run = { toValue: 1, duration: 400, easing: Easing.ease, ...(hasDrawing && { useNativeDriver: false }) }
    void controller.start(timing(own, run))
    return () => controller.stop()
  }, [controller, own, isActive, animValue, hasDrawing])
  return animValue ?? own
}
