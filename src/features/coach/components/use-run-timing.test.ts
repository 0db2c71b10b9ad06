import { act, renderHook } from '@testing-library/react'
import { letMotionTakeTime } from '../../../../testing/moving'
import { useRunTiming } from './use-run-timing'

beforeEach(() => {
  jest.useFakeTimers()
  letMotionTakeTime()
})
afterEach(() => jest.useRealTimers())

it('runs to each new target from where it stands, and tells how each run ended', async () => {
  const log: string[] = []
  const callbacks = {
    onStart: ({ value }: { value: number }) => log.push(`to ${value}`),
    onFinish: ({ finished, value }: { finished: boolean; value: number }) =>
      log.push(finished ? `at ${value}` : `left between: ${value > 0 && value < 1}`),
  }
  const { rerender } = renderHook(target => useRunTiming(target, { duration: 200 }, callbacks), { initialProps: 0 })
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  await wait(300)
  rerender(1)
  await wait(100)
  rerender(0)
  await wait(150)
  expect(log).toEqual(['to 1', 'left between: true', 'to 0'])
  await wait(100)
  expect(log.slice(3)).toEqual(['at 0'])
})
