/*
 * Checks that the wizard still reaches a new step when the target changes just as the opening
 * animation ends. The mocked timing runs on fake timers, so animations can overlap and interrupt
 * each other.
 */
import { act, renderHook } from '@testing-library/react'
import type { Position } from '@/features/journal/state/wizard'
import { useStepChange } from './use-step-change'

/** In tests React Native's animations end at once. These take their time, and a new one interrupts that of its value. */
jest.mock('@/ui/animations/combinators', () => {
  const running = new Map<unknown, () => void>()
  return {
    ...jest.requireActual('@/ui/animations/combinators'),
    timing: (value: unknown, { duration }: { duration: number }) => ({
      start(onEnd: (result: { finished: boolean }) => void) {
        running.get(value)?.()
        const end = (finished: boolean) => {
          clearTimeout(timer)
          // Removed before the callback, which may start the next animation of the same value.
          running.delete(value)
          onEnd({ finished })
        }
        const timer = setTimeout(end, duration, true)
        running.set(value, () => end(false))
      },
      stop: () => running.get(value)?.(),
    }),
  }
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('shows the step of a draft that is continued just when the first step has come in', async () => {
  const { result, rerender } = renderHook(
    (target: Position) => useStepChange({ target, hasMood: false, isOpening: true }),
    { initialProps: { currentStep: 'MOOD', currentQuestion: 0 } },
  )
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  // Stops within 50 ms of coming to rest, while the 350 ms button animation started by that rest
  // is still running. The new target therefore arrives in the middle of it.
  while (!result.current.isAtRest) await wait(50)
  rerender({ currentStep: 'ANSWER', currentQuestion: 1 })
  await wait(2500) // one step leaves
  await wait(2500) // the other comes in
  expect(result.current).toMatchObject({ shown: { currentStep: 'ANSWER' }, isAtRest: true })
})
