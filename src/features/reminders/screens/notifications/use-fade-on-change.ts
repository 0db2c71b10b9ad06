/*
 * Restarts a fade of 400 ms from zero on each change, but not on the first render, where the
 * content appears at once.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'

/** An opacity that fades in whenever `shown` changes. */
export function useFadeOnChange(shown: unknown) {
  const [opacity] = useState(() => new Animated.Value(1))
  const before = useRef(shown)
  useLayoutEffect(() => {
    if (before.current === shown) return
    before.current = shown
    // Set in a layout effect, before the new content is painted, so it doesn't flash at full
    // opacity.
    opacity.setValue(0)
    const fade = timing(opacity, { toValue: 1, duration: 400, easing: Easing.linear })
    fade.start()
    return fade.stop
  }, [shown, opacity])
  return opacity
}
