/*
 * Watches a milestone number and plays a 1.7-second animation when it rises above the highest one
 * seen since mounting. One progress value, running from 0 to 1, drives both the icon's fade and
 * the star's movement. The caller applies the returned styles and learns which milestone was
 * reached, null until the first celebration.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'

export const NO_MILESTONE = -1

/** Replaces a habit's icon by a star for a moment when it reaches a milestone. */
export function useMilestoneStar(milestone: number, canAnimate: () => boolean) {
  const controller = useAnimationController()
  const [progress] = useState(() => new Animated.Value(0))
  const [animatedStyles] = useState(() => createStyles(progress))
  const [reachedMilestone, setReachedMilestone] = useState<number | null>(null)
  // Starts at the milestone of the first render, so a habit that already has one plays nothing on
  // opening.
  const highest = useRef(milestone)

  const celebrate = useLatestCallback(() => {
    if (!canAnimate()) return
    setReachedMilestone(milestone)
    progress.setValue(0)
    void controller.start(timing(progress, { toValue: 1, duration: 1700, easing: Easing.linear }))
  })
  useEffect(() => {
    // Unchecking and checking again is not celebrated twice.
    const isReached = milestone !== NO_MILESTONE && milestone > highest.current
    // Raised after the comparison, which could otherwise never be true, and also when `canAnimate`
    // refuses, so a skipped celebration is not made up for later.
    highest.current = Math.max(highest.current, milestone)
    if (isReached) celebrate()
  }, [milestone, celebrate])
  return { animatedStyles, reachedMilestone }
}

function createStyles(progress: Animated.Value) {
  const follow = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  // Rests until 0.7 (1190 ms), then moves right and down until 0.9 (1530 ms), while the star
  // shrinks to nothing.
  const shift = follow([0, 0.7, 0.9], [0, 0, dw(13)])
  return {
    icon: { opacity: follow([0, 0.2, 0.7, 1], [1, 0, 0, 1]) },
    star: {
      transform: [{ translateX: shift }, { translateY: shift }, { scale: follow([0, 0.2, 0.7, 0.9], [0, 1, 1, 0]) }],
    },
  }
}
