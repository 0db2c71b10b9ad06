import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, type EasingFunction } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { timing } from '@/ui/animations/combinators'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type Options = {
  duration?: number
  easing?: EasingFunction
  /** Where the value begins, if not at its first target. */
  initValue?: number
  /** False for what only layout can show, such as a height. */
  useNativeDriver?: boolean
}

type Callbacks = {
  /** A run begins, to `value`. */
  onStart?: (run: { value: number }) => void
  /** A run has ended at `value`; `finished` is false when another target came before it was there. */
  onFinish?: (run: { finished: boolean; value: number }) => void
}

/** An animated value that runs to each new target, from wherever it stands. */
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
  const interrupt = useLatestCallback((formerGoal: number, position: number) => {
    if (!isRunning.current) return
    isRunning.current = false
    callbacks.onFinish?.({ finished: position === formerGoal, value: position })
  })
  useEffect(() => {
    const formerGoal = goal.current
    if (target === formerGoal) return
    goal.current = target
    // On phones the answer comes later, and the next target may already be there.
    value.stopAnimation(position => {
      interrupt(formerGoal, position)
      if (goal.current === target) start(target)
    })
  }, [target, value, interrupt, start])
  useEffect(() => () => value.stopAnimation(), [value])
  return value
}
