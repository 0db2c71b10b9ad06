import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

export const DURATION_SWITCH = 200

/**
 * Turns to another month. Months are counted from the current one, which is 0. `settled` is the one that was turned to
 * last; `position` runs from it to the next one.
 */
export function useMonthSwitch(index: number) {
  const controller = useAnimationController()
  const [position] = useState(() => new Animated.Value(index))
  const [settled, setSettled] = useState(index)
  const isFirst = useRef(true)

  useEffect(() => {
    if (isFirst.current) return void (isFirst.current = false)
    const duration = isMotionReduced() ? 0 : DURATION_SWITCH
    void controller
      .start(timing(position, { toValue: index, duration, easing: Easing.ease }))
      .then(() => setSettled(index))
  }, [controller, position, index])
  return { position, settled }
}
