import { Animated, Easing } from 'react-native'
import { useState } from 'react'
import { jump, sequence, timing } from '@/ui/animations/combinators'
import { useEndless } from '@/ui/animations/use-endless'

const TURN = 0.9999

/** Runs from 0 to 1 again and again. One value leads all that moves in turn, see `inPhase`. */
export function useRounds(duration: number, isRunning = true) {
  const [value] = useState(() => new Animated.Value(0))
  useEndless(() => {
    const round = timing(value, { toValue: 1, duration, easing: Easing.linear })
    return isRunning ? sequence([jump(value, 0), round]) : null
  }, [value, duration, isRunning])
  return value
}

/** The same rounds, begun earlier by a part of one: from `outputRange[0]` at its beginning to the last at its end. */
export function inPhase(rounds: Animated.Value, phase: number, [from, to]: [number, number]) {
  const now = from + (to - from) * phase
  if (!phase) return rounds.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  const turn = 1 - phase
  return rounds.interpolate({ inputRange: [0, turn * TURN, turn, 1], outputRange: [now, to, from, now] })
}
