import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

export const DURATION_SWITCH = 200

/**
 * Animates the change to another month. Indexes are relative to the current month. `settled` is the last fully shown
 * month; `position` animates from it to `index`.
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
