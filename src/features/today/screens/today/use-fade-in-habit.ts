import { useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { delay, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Fades in a new habit's card after Today has opened. `isPending`: there is a new habit already. */
export function useFadeInHabit(isPending: boolean) {
  const [isFading, setIsFading] = useState(isPending)
  const [value] = useState(() => new Animated.Value(1))
  const controller = useAnimationController()
  const runs = useRef(0)

  const start = useLatestCallback(async () => {
    const run = ++runs.current
    setIsFading(true)
    value.setValue(0)
    await controller.start(
      sequence([delay(1000), timing(value, { toValue: 1, duration: 800, easing: Easing.linear })]),
      'fadeInHabit',
    )
    if (run !== runs.current) return
    value.setValue(1)
    setIsFading(false)
  })
  return useMemo(() => ({ isFading, value, start }), [isFading, value, start])
}
