import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { timing, type TimingConfig } from './combinators'

type Options = Omit<TimingConfig, 'toValue'> & {
  /** Where it starts, if not at its first target. */
  from?: number
}

/** An animated value that moves to each new target: a number, or a flag, which counts as 1 or 0. */
export function useFollowingValue(target: number | boolean, { from = Number(target), ...run }: Options) {
  const [value] = useState(() => new Animated.Value(from))
  const createMove = useLatestCallback(() => timing(value, { ...run, toValue: Number(target) }))
  useEffect(() => {
    const move = createMove()
    move.start()
    return move.stop
  }, [createMove, target])
  return value
}
