/*
 * Plays the greeting once on mount and reports its progress as a phase and as animated styles.
 * Four values, created once, carry the whole animation: `play` changes them in order, and the
 * styles only read them. The phase moves from "appearing" (about 1.4 seconds) through "greeting"
 * (about 2.1) to "asking".
 */
import { useEffect, useMemo, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { between } from '@/ui/animations/between'
import { delay, sequence, timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh } from '@/ui/theme/dimensions'

/**
 * The entrance animation: a greeting, then the cards and the button appear and the question replaces the greeting.
 * Without `isWanted` everything is visible at once.
 */
export function useIntro(isWanted: boolean) {
  const controller = useAnimationController()
  // Fixed on the first render, as the phase and the values start from it. A later change of
  // `isWanted` has no effect.
  const [isShort] = useState(() => !isWanted || isMotionReduced())
  const [phase, setPhase] = useState<'appearing' | 'greeting' | 'asking'>(isShort ? 'asking' : 'appearing')
  const [values] = useState(() => {
    const create = () => new Animated.Value(isShort ? 1 : 0)
    return { place: create(), title: create(), cards: create(), button: create() }
  })

  const play = useLatestCallback(async () => {
    if (isShort) return
    const { place, title, cards, button } = values
    const show = (value: Animated.Value, duration: number, toValue = 1) =>
      timing(value, { toValue, duration, easing: Easing.ease })
    // Not awaited, so that the title slides into place while it fades in.
    void controller.start(show(place, 600), 'place')
    const appearance = await controller.start(sequence([show(title, 600), show(cards, 400), show(button, 400)]))
    // An animation that was stopped ends the whole course here, and the phase stays as it is.
    if (!appearance.finished) return
    setPhase('greeting')
    const greeting = await controller.start(sequence([delay(1500), show(title, 600, 0)]))
    if (!greeting.finished) return
    setPhase('asking')
    void controller.start(show(title, 600))
  })
  useEffect(() => void play(), [play])

  const styles = useMemo(() => {
    const { place, title, cards, button } = values
    // Starts dh(30) above the final place. With an `end` of 0.8 the cards arrive before they are
    // fully opaque.
    const rise = (value: Animated.Value, end = 1) => between(value, 0, end, -dh(30), 0)
    const scale = button.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] })
    return {
      title: { opacity: title, transform: [{ translateY: rise(place) }] },
      card: { opacity: cards, transform: [{ translateY: rise(cards, 0.8) }] },
      button: { opacity: button, transform: [{ scale }] },
    }
  }, [values])
  return { phase, styles }
}
