import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing, type View } from 'react-native'
import { blockTips } from '@/features/coach/state/tips'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { sequence, timing } from '@/ui/animations/combinators'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useMilestoneData } from '../use-milestone-data'

/** When the big star starts to fly and when it lands, as fractions of the celebration. */
export const TAKE_OFF = 0.45
export const LANDING = 0.85
const DURATION = 2000

/**
 * Celebrates a milestone that is reached while the card is visible; `FlyingStar` renders it. `currentMilestone` changes
 * when the star has landed. `dimmed` is the opacity of the habit's picture during the flight. With `isAlways` it starts
 * even while a sheet covers the card, so that people who close the sheet still see the end.
 */
export function useMilestone(userHabitId: number, dimmed: number, isAlways = false) {
  const { milestonesDays, indexMilestone } = useMilestoneData(userHabitId)
  const [shownIndex, setShownIndex] = useState(indexMilestone)
  const [progress] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const isStill = useReducedMotion()

  const isReached = !isStill && indexMilestone > shownIndex
  const isVisible = useTodayIsStill(isReached)
  const isCelebrating = isAlways ? isReached : isVisible
  // If the card isn't visible or the milestone was lost, the stars change without an animation.
  if (!isCelebrating && indexMilestone !== shownIndex) setShownIndex(indexMilestone)

  useEffect(() => {
    if (!isCelebrating) return
    const releaseTips = blockTips()
    const run = (toValue: number, part: number) =>
      timing(progress, { toValue, duration: DURATION * part, easing: Easing.ease })
    void controller
      .start(sequence([run(TAKE_OFF, TAKE_OFF), run(1, 1 - TAKE_OFF)]))
      .then(({ finished }) => finished && setShownIndex(indexMilestone))
    return () => {
      controller.stop()
      progress.setValue(0)
      releaseTips()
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
    /** The reached one, while it is celebrated. */
    nextMilestone: milestonesDays[indexMilestone],
    styleIcon,
    /** Registers the card's small stars by index; a card with a single star uses 0. */
    setSmallStar: useLatestCallback((star: View | null, index: number) => void (stars.current[index] = star)),
    /** The small star on which the big one lands. */
    getSmallStar: useLatestCallback(() => stars.current[indexMilestone] ?? stars.current[0] ?? null),
  }
}
