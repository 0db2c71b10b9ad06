import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { timing, type TimingConfig } from './combinators'

type Options = Omit<TimingConfig, 'toValue'> & {
  /** Where it starts, if not at its first target. */
  from?: number
  /** Called at the end of each movement, unless a new target has interrupted it. */
  onReached?: () => void
}

/** An animated value that moves to each new target: a number, or a flag, which counts as 1 or 0. */
export function useFollowingValue(target: number | boolean, { from = Number(target), onReached, ...run }: Options) {
  const toValue = Number(target)
  const [value] = useState(() => new Animated.Value(from))
  /** Where it rests; null while it moves. */
  const place = useRef<number | null>(from)
  const createMove = useLatestCallback(() => timing(value, { ...run, toValue }))
  const report = useLatestCallback(() => onReached?.())
  useEffect(() => {
    if (place.current === toValue) return
    place.current = null
    const move = createMove()
    move.start(({ finished }) => {
      if (!finished) return
      place.current = toValue
      report()
    })
    return move.stop
  }, [createMove, report, toValue])
  return value
}
