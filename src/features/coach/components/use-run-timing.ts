import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, type EasingFunction } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { timing } from '@/ui/animations/combinators'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options = {
  duration?: number
  easing?: EasingFunction
  /** The initial value, if it isn't the first target. */
  initValue?: number
  /** Must be false for layout properties such as heights. */
  useNativeDriver?: boolean
}

type Callbacks = {
  /** Called when an animation to `value` starts. */
  onStart?: (run: { value: number }) => void
  /** Called when an animation ends at `value`; `finished` is false if a new target interrupted it. */
  onFinish?: (run: { finished: boolean; value: number }) => void
}

/** An animated value that animates to each new target from its current position. */
export function useRunTiming(target: number, options: Options = {}, callbacks: Callbacks = {}): Animated.Value {
  const { duration = 300, easing = Easing.ease, initValue = target, useNativeDriver = NATIVE_DRIVER } = options
  const [value] = useState(() => new Animated.Value(initValue))
  const goal = useRef(initValue)
  const isRunning = useRef(false)

  const start = useLatestCallback((toValue: number) => {
    isRunning.current = true
    callbacks.onStart?.({ value: toValue })
    timing(value, { toValue, duration, easing, useNativeDriver }).start(({ finished }) => {
      if (!finished) return
      isRunning.current = false
      callbacks.onFinish?.({ finished, value: toValue })
    })
  })
  const interrupt = useLatestCallback((formerTarget: number, position: number) => {
    if (!isRunning.current) return
    isRunning.current = false
    callbacks.onFinish?.({ finished: position === formerTarget, value: position })
  })
  useEffect(() => {
    const formerTarget = goal.current
    if (target === formerTarget) return
    goal.current = target
    // On phones this callback is asynchronous, and there may be a newer target by then.
    value.stopAnimation(position => {
      interrupt(formerTarget, position)
      if (goal.current === target) start(target)
    })
  }, [target, value, interrupt, start])
  useEffect(() => () => value.stopAnimation(), [value])
  return value
}
