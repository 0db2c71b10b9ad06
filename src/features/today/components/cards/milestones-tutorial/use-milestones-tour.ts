import { useState } from 'react'
import { Animated, Easing } from 'react-native'
import { sequence, timing, type AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

export type TourStep = 1 | 2 | 3

/**
 * The three steps of the tour: milestone cards come down, the first becomes active, then they leave and the real stars
 * are shown.
 */
export function useMilestonesTour() {
  const controller = useAnimationController()
  const [step, setStep] = useState<TourStep>(1)
  const [isFinished, setIsFinished] = useState(false)
  const [wasShown, setWasShown] = useState(false)
  const [isShowingCards, setIsShowingCards] = useState(true)
  const [isButtonDisabled, setIsButtonDisabled] = useState(true)
  const [values] = useState(() => ({
    /** 0 above the screen, 1 in place, 2 above the screen again. */
    cards: new Animated.Value(0),
    message: new Animated.Value(0),
    firstCard: new Animated.Value(0),
  }))
  const { cards, message, firstCard } = values
  const run = (animation: AnimationHandle) => controller.start(animation).then(({ finished }) => finished)
  const bubble = (toValue: number) => timing(message, { toValue, duration: 350, easing: Easing.ease })

  /** Runs the animation between two messages. */
  const animateToNextStep = async () => {
    if (step === 1) {
      setStep(2)
      // It drives a vector animation, which the native driver does not support.
      const burst = { toValue: 1, duration: 400, delay: 200, easing: Easing.ease, useNativeDriver: false }
      return run(timing(firstCard, burst))
    }
    setStep(3)
    const hasFinished = await run(timing(cards, { toValue: 2, duration: 400, easing: Easing.linear }))
    setIsShowingCards(false)
    return hasFinished
  }

  return {
    ...values,
    step,
    isFinished,
    isButtonDisabled,
    /** Once the cards have left, the row of stars itself is shown. */
    isShowingCards,
    start: useLatestCallback(async () => {
      if (wasShown) return
      setWasShown(true)
      const comeIn = timing(cards, { toValue: 1, duration: 550, easing: Easing.linear })
      if (await run(sequence([comeIn, bubble(1)]))) setIsButtonDisabled(false)
    }),
    showNextStep: useLatestCallback(async () => {
      setIsButtonDisabled(true)
      if (!(await run(bubble(0)))) return
      if (step === 3) setIsFinished(true)
      else if (await animateToNextStep()) await run(bubble(1))
      setIsButtonDisabled(false)
    }),
  }
}
