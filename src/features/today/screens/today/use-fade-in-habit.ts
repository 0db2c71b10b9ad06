import { useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { delay, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/**
 * Fades in a new habit's card after Today has opened. `isPending`: it is the current card, and has not faded in yet.
 * Until then the coach shows no message, because it would appear, disappear and appear again.
 */
export function useFadeInHabit(isPending: boolean) {
  const [isRunning, setIsRunning] = useState(false)
  const isFading = isPending || isRunning
  const [value] = useState(() => new Animated.Value(1))
  const controller = useAnimationController()
  const runs = useRef(0)

  const start = useLatestCallback(async () => {
    const run = ++runs.current
    setIsRunning(true)
    value.setValue(0)
    await controller.start(
      sequence([delay(1000), timing(value, { toValue: 1, duration: 800, easing: Easing.linear })]),
      'fadeInHabit',
    )
    if (run !== runs.current) return
    value.setValue(1)
    setIsRunning(false)
  })
  return useMemo(() => ({ isFading, value, start }), [isFading, value, start])
}
