/*
 * Draws three circles that grow and fade behind the hold button without end. All of them read one
 * looped value, each shifted by its own phase, so they cannot drift apart.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { inPhase, useLoopedValue } from './looped-value'

/**
 * Even thirds of a round, so a new circle starts every 480 ms (1440 / 3). With phase 1/3 a circle
 * begins the round at scale 0.67 and opacity 0.33.
 */
const PHASES = [0, 1 / 3, 2 / 3]
const ROUND_MS = 1440

/** Circles that expand from the button, one after another. */
export function CirclesComponent() {
  const rounds = useLoopedValue(ROUND_MS)
  return (
    <View style={styles.circles}>
      {PHASES.map(phase => (
        <Animated.View
          key={phase}
          style={[
            styles.circle,
            { opacity: inPhase(rounds, phase, [0.5, 0]), transform: [{ scale: inPhase(rounds, phase, [0.5, 1]) }] },
          ]}
        />
      ))}
    </View>
  )
}

/**
 * Also exposed on the component, because the button needs the size to centre the circles. Each is
 * laid out at full size and scaled from 0.5 to 1.
 */
const SIZE = dw(160)
CirclesComponent.SIZE = SIZE

const styles = StyleSheet.create({
  circles: { width: SIZE, height: SIZE },
  circle: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2, backgroundColor: COLORS.DUSTY_ORANGE },
})
