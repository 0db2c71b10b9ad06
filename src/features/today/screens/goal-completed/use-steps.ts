import { useCallback, useEffect, useState } from 'react'
import { Easing } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'

const FADE = 150
/** The confetti takes three seconds. This is the fallback if the player doesn't report its end. */
const LONGEST_CONFETTI = 3500

/** The steps of the screen: praise (1), its meaning (2), and the idea for the next habit (3). Each fades into the next. */
export function useSteps() {
  const [step, setStep] = useState(1)
  const [wanted, setWanted] = useState(1)
  const fade = { from: 0, duration: FADE, easing: Easing.ease, onReached: () => setStep(wanted) }
  const opacity = useFollowingValue(step === wanted, fade)
  const hasCup = wanted < 3
  const cup = useFollowingValue(hasCup, { from: 0, duration: hasCup ? 1000 : FADE, easing: Easing.linear })

  const endConfetti = useCallback(() => setWanted(now => Math.max(now, 2)), [])
  useEffect(() => {
    const timer = setTimeout(endConfetti, LONGEST_CONFETTI)
    return () => clearTimeout(timer)
  }, [endConfetti])

  return { step, opacity, cup, endConfetti, showIdea: () => setWanted(3) }
}
