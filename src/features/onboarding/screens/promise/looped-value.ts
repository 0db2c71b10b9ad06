import { Animated, Easing } from 'react-native'
import { useState } from 'react'
import { jump, sequence, timing } from '@/ui/animations/combinators'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'

const BEFORE_WRAP = 0.9999

/** An animated value that loops from 0 to 1. `inPhase` derives shifted values from it. */
export function useLoopedValue(duration: number, isRunning = true) {
  const [value] = useState(() => new Animated.Value(0))
  useRepeatedAnimation(() => {
    const round = timing(value, { toValue: 1, duration, easing: Easing.linear })
    return isRunning ? sequence([jump(value, 0), round]) : null
  }, [value, duration, isRunning])
  return value
}

/** The loop shifted by `phase`, a fraction of a round, and mapped to the output range. */
export function inPhase(rounds: Animated.Value, phase: number, [from, to]: [number, number]) {
  const start = from + (to - from) * phase
  if (!phase) return rounds.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  const wrap = 1 - phase
  return rounds.interpolate({ inputRange: [0, wrap * BEFORE_WRAP, wrap, 1], outputRange: [start, to, from, start] })
}
