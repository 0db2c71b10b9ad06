/*
 * Lets eight drops fall over the flower while `isFalling` is true, and fades the group in and out
 * as that changes. One looped value moves them all, each drop at its own phase and start position.
 * With reduced motion nothing is drawn.
 */
import { Animated, Easing, Image, StyleSheet } from 'react-native'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { inPhase, useLoopedValue } from './looped-value'

const DROP = require('./drop.png') as Picture
const FALL_MS = 1200
const FADE_MS = 200

/** Start positions, relative to the centre of the flower's top edge, and widths. */
const DROPS = [
  { x: -50, y: -42, width: 10 },
  { x: 55, y: -48, width: 11 },
  { x: -11, y: -62, width: 9 },
  { x: 28, y: -20, width: 10 },
  { x: -31, y: 2, width: 12 },
  { x: 64, y: 4, width: 10 },
  { x: 45, y: 36, width: 13 },
  { x: -50, y: 44, width: 10 },
]

/** Water drops for the flower, while the button is held. */
export function DropsComponent({ isFalling }: { isFalling: boolean }) {
  // Each drop reads this loop at its own phase. The indexes 0 to 7 give 0, 3, 6, 1, 4, 7, 2 and 5
  // eighths: 3 and 8 have no common factor, so no two drops share a phase.
  const rounds = useLoopedValue(FALL_MS, isFalling)
  const isStill = useReducedMotion()
  const opacity = useFollowingValue(isFalling, { duration: FADE_MS, easing: Easing.ease })
  // Must stay below the hooks, which React needs in the same order on every render.
  if (isStill) return null
  return (
    <Animated.View style={[styles.drops, { opacity }]}>
      {DROPS.map(({ x, y, width }, index) => {
        // Shuffles the phases, otherwise the drops would fall in a diagonal line.
        const phase = ((index * 3) % DROPS.length) / DROPS.length
        // `x` is the middle of the drop, so half the width is taken off: the first drop, at -50
        // and 10 wide, starts at -55. The height keeps the proportions of 16 to 22, here 13.75.
        const size = { left: dw(x - width / 2), top: dw(y), width: dw(width), height: dw((width * 22) / 16) }
        // A drop starts at a quarter of its opacity and is fully opaque after falling 60, then
        // returns to the top for its next round.
        const fall = {
          opacity: inPhase(rounds, phase, [0.25, 1]),
          transform: [{ translateY: inPhase(rounds, phase, [0, dw(60)]) }],
        }
        return (
          <Animated.View key={index} style={[styles.drop, size, fall]}>
            <Image source={DROP} fadeDuration={0} style={styles.picture} />
          </Animated.View>
        )
      })}
    </Animated.View>
  )
}

/**
 * The group has no size of its own. `left: '50%'` puts its origin at the middle of the flower's
 * top edge, from which the drops are measured.
 */
const styles = StyleSheet.create({
  drops: { position: 'absolute', top: 0, left: '50%', pointerEvents: 'none' },
  drop: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
})
