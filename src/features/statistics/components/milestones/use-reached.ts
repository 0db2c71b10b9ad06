import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

type Options = {
  isActive: boolean
  /** The caller moves the card itself. */
  animValue?: Animated.Value
  /** A drawing that follows the value hears it only when the scripts run it. */
  hasDrawing: boolean
}

/** From 0 for a milestone still ahead to 1 for one reached; runs when it is reached before one's eyes. */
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
