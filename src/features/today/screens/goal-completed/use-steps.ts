import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Step = 1 | 2 | 3
type TimingConfig = Parameters<typeof timing>[1]
type Values = Record<'cup' | 'text' | 'idea', Animated.Value>

const FADE = 150
/** The confetti takes three seconds. This is the fallback if the player doesn't report its end. */
const LONGEST_CONFETTI = 3500

/** The steps of the screen and their animations: praise, its meaning, and the idea for the next habit. */
export function useSteps() {
  const [step, setStep] = useState<Step>(1)
  const controller = useAnimationController()
  const [values] = useState<Values>(() => ({
    cup: new Animated.Value(0),
    text: new Animated.Value(0),
    idea: new Animated.Value(0),
  }))

  const move = useLatestCallback((name: keyof Values, toValue: number, run: Partial<TimingConfig> = {}) =>
    controller.start(timing(values[name], { toValue, duration: FADE, easing: Easing.ease, ...run }), name),
  )
  /** A second press restarts the fade; only a fade that finishes changes the step. */
  const fadeTo = async (next: Step) => {
    const { finished } = await move('text', 0)
    if (finished) setStep(next)
  }

  useEffect(() => {
    void move('cup', 1, { duration: 1000, easing: Easing.linear })
  }, [move])
  useEffect(() => {
    void move(step === 3 ? 'idea' : 'text', 1)
  }, [step, move])

  const endConfetti = useLatestCallback(() => {
    if (step === 1) void fadeTo(2)
  })
  useEffect(() => {
    const timer = setTimeout(endConfetti, LONGEST_CONFETTI)
    return () => clearTimeout(timer)
  }, [endConfetti])

  const showIdea = useLatestCallback(() => {
    void move('cup', 0, { easing: Easing.linear })
    void fadeTo(3)
  })
  return { step, ...values, endConfetti, showIdea }
}
