/*
 * Keeps one animated value from 0 to 1 each for title and field, and a third for the button that
 * follows `isButtonShown`. The returned styles are derived from these values, so starting `fadeIn`
 * or `fadeOut` moves them without rendering the component again. Both go through the same
 * controller and report their end to `onEnd`.
 */
import { useMemo, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { parallel, sequence, timing, type EndResult } from '@/ui/animations/combinators'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { dh } from '@/ui/theme/dimensions'

const FADE = { duration: 250, easing: Easing.ease }
const fade = (value: Animated.Value, toValue: number) => timing(value, { ...FADE, toValue })

type OnEnd = (result: EndResult) => void

/** Fades in the title of a text step and then its field. The button is visible while it can be pressed. */
export function useStepAnimations(isButtonShown: boolean) {
  const controller = useAnimationController()
  const isReduced = useReducedMotion()
  // The initializer runs once, so the values survive later renders. New ones would put title and
  // field back to invisible.
  const [{ title, input }] = useState(() => ({ title: new Animated.Value(0), input: new Animated.Value(0) }))
  const button = useFollowingValue(isButtonShown, FADE)

  return useMemo(() => {
    // Maps the progress to a position or scale: from 0.96 to 1, half way gives 0.98. With reduced
    // motion both ends are equal, so nothing moves and just the opacity changes.
    const from = (value: Animated.Value, start: number, end: number) =>
      value.interpolate({ inputRange: [0, 1], outputRange: [isReduced ? end : start, end] })
    return {
      fadeIn: (onEnd?: OnEnd) => controller.start(sequence([fade(title, 1), fade(input, 1)])).then(onEnd),
      // All three fade together within 250 ms, whereas `fadeIn` takes the title and the field in
      // turn, 500 ms in total.
      fadeOut: (onEnd?: OnEnd) =>
        controller.start(parallel([fade(title, 0), fade(input, 0), fade(button, 0)])).then(onEnd),
      titleStyle: { opacity: title, transform: [{ translateY: from(title, -dh(30), 0) }] },
      inputStyle: { opacity: input, transform: [{ scale: from(input, 0.96, 1) }] },
      buttonStyle: { opacity: button },
    }
  }, [controller, title, input, button, isReduced])
}
