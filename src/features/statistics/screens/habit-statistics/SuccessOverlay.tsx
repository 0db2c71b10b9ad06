/*
 * Plays the success drawing once over the whole screen and calls onEnd when it has run to the end.
 * It starts on mount, so the parent replays it by giving it a new key.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Vector } from '@/platform/vector-animation/Vector'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { SCREEN } from '@/ui/theme/dimensions'

const STATS_SUCCESS_ANIMATION = require('../../../../../assets/animations/success.json')

/** A full-screen celebration. */
export function SuccessOverlay({ onEnd }: { onEnd: () => void }) {
  const controller = useAnimationController()
  const [progress] = useState(() => new Animated.Value(0))
  // The parent passes a new onEnd function on each render. Reading it through an effect event
  // keeps it out of the dependencies, so a parent render doesn't start the animation again.
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    // Moves progress evenly from 0 to 1 in 3.5 seconds. An interrupted run reports finished as
    // false and then onEnd isn't called.
    const run = { toValue: 1, duration: 3500, easing: Easing.linear, useNativeDriver: false }
    void controller.start(timing(progress, run)).then(({ finished }) => finished && end())
  }, [controller, progress])
  return (
    <View style={styles.cover}>
      <Vector source={STATS_SUCCESS_ANIMATION} progress={progress} fit="cover" style={styles.drawing} />
    </View>
  )
}

/**
 * The drawing keeps at least a 750 to 2000 shape: a 390 by 844 screen gives a height of 1040. It
 * is anchored at the bottom, so the extra 196 are cut off at the top.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 2, overflow: 'hidden', pointerEvents: 'none' },
  drawing: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: SCREEN.width,
    height: Math.max(SCREEN.height, (SCREEN.width * 2000) / 750),
  },
})
