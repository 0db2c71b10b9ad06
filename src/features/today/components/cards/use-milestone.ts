import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing, type View } from 'react-native'
import { holdTips } from '@/features/coach/state/tips'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { sequence, timing } from '@/ui/animations/combinators'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { useMilestoneData } from '../use-milestone-data'

/** The moments of the celebration, as parts of its length: the big star sets off to the small one, and lands. */
export const TAKE_OFF = 0.45
export const LANDING = 0.85
const DURATION = 2000

/**
 * Celebrates a milestone that is reached while the card is in sight; a `FlyingStar` shows it. Until it has landed,
 * `currentMilestone` is the former one. `dimmed` is what remains of the habit's picture meanwhile. With `isAlways` it
 * begins below an open sheet as well, and whoever closes that soon sees the rest.
 */
export function useMilestone(userHabitId: number, dimmed: number, isAlways = false) {
  const { milestonesDays, indexMilestone } = useMilestoneData(userHabitId)
  const [shownIndex, setShownIndex] = useState(indexMilestone)
  const [progress] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const isStill = useReducedMotion()

  const isReached = !isStill && indexMilestone > shownIndex
  const isInSight = useTodayIsStill(isReached)
  const isCelebrating = isAlways ? isReached : isInSight
  // Out of sight, or lost: then the stars just change.
  if (!isCelebrating && indexMilestone !== shownIndex) setShownIndex(indexMilestone)

  useEffect(() => {
    if (!isCelebrating) return
    const letTipsCome = holdTips()
    const run = (toValue: number, part: number) =>
      timing(progress, { toValue, duration: DURATION * part, easing: Easing.ease })
    void controller
      .start(sequence([run(TAKE_OFF, TAKE_OFF), run(1, 1 - TAKE_OFF)]))
      .then(({ finished }) => finished && setShownIndex(indexMilestone))
    return () => {
      controller.stop()
      progress.setValue(0)
      letTipsCome()
    }
  }, [isCelebrating, indexMilestone, controller, progress])

  const stars = useRef<(View | null)[]>([])
  const styleIcon = useMemo(
    () => ({
      opacity: progress.interpolate({
        inputRange: [0, 0.6 * TAKE_OFF, LANDING, 1],
        outputRange: [1, dimmed, dimmed, 1],
      }),
    }),
    [progress, dimmed],
  )
  return {
    progress,
    isCelebrating,
    currentMilestone: milestonesDays[shownIndex] ?? null,
    nextMilestone: milestonesDays[indexMilestone] ?? null,
    styleIcon,
    /** Takes the small stars of the card by their place in the row; a card with only one calls it the first. */
    setSmallStar: useLatestCallback((star: View | null, index: number) => void (stars.current[index] = star)),
    /** Where the big star lands. */
    getSmallStar: useLatestCallback(() => stars.current[indexMilestone] ?? stars.current[0] ?? null),
  }
}
