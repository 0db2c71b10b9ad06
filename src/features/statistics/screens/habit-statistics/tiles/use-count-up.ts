import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

const COUNT_MS = 900

/** Counts up to the first value that isn't 0. Later changes are shown at once. A missing value is shown as a dash. */
export function useCountUp(value: number | undefined, isCounting = true) {
  const controller = useAnimationController()
  const hasCounted = useRef(false)
  const [count] = useState(() => new Animated.Value(0))
  const [shown, setShown] = useState(() => (isCounting && value && !isMotionReduced() ? 0 : value))

  useEffect(() => {
    if (!isCounting || !value || hasCounted.current || isMotionReduced()) return setShown(value)
    // If the value changes meanwhile, counting continues to the new one.
    const listener = count.addListener(step => setShown(Math.round(step.value)))
    const run = { toValue: value, duration: COUNT_MS, easing: Easing.out(Easing.cubic), useNativeDriver: false }
    void controller.start(timing(count, run)).then(({ finished }) => {
      hasCounted.current ||= finished
    })
    return () => {
      count.removeListener(listener)
      controller.stop()
    }
  }, [controller, count, isCounting, value])
  return shown ?? '–'
}
