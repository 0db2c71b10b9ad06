/*
 * Renders the hook with changing targets and checks where its value stands and when it reports an
 * arrival. No time passes between a render and the reading after it, so the expected numbers
 * require animations to reach their target at once.
 */
import { renderHook } from '@testing-library/react'
import type { Animated } from 'react-native'
import { useFollowingValue } from './use-following-value'

it('starts where it is told, or at its target, and moves to each new one', () => {
  const read = (value: Animated.Value) => (value as unknown as { __getValue(): number }).__getValue()
  const follow = (initial: number | boolean, from?: number) => {
    const first: number[] = []
    const hook = renderHook(
      ({ target }) => {
        const value = useFollowingValue(target, { from, duration: 200 })
        // Read during the render, before effects start a movement, so the first entry is the true
        // starting place.
        first.push(read(value))
        return value
      },
      { initialProps: { target: initial } },
    )
    const moveTo = (target: number | boolean) => {
      hook.rerender({ target })
      return read(hook.result.current)
    }
    return [first[0], read(hook.result.current), moveTo(false), moveTo(0.4), moveTo(true)]
  }
  expect(follow(true)).toEqual([1, 1, 0, 0.4, 1])
  expect(follow(true, 0)).toEqual([0, 1, 0, 0.4, 1])
})

it('reports each new target that it has reached, but not its first', () => {
  const reached: number[] = []
  const { rerender } = renderHook(
    ({ target }) => useFollowingValue(target, { duration: 200, onReached: () => reached.push(target) }),
    { initialProps: { target: 1 } },
  )
  for (const target of [1, 0, 0, 1]) rerender({ target })
  // The repeated 1 and 0 change no target and start no movement, so only two arrivals are
  // reported.
  expect(reached).toEqual([0, 1])
})
