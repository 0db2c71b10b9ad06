/*
 * Checks with fake timers that each new wait replaces the former one and that stopping cancels it.
 */
import { createDebounce } from './debounce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('runs so long after it was last asked, be that later or sooner than before', () => {
  const run = jest.fn()
  const debounce = createDebounce(run)
  const after = (ms: number) => {
    jest.advanceTimersByTime(ms)
    return run.mock.calls.length
  }

  debounce.wait(300)
  after(200)
  debounce.wait(300)
  // The second wait began at 200 ms, so the run comes at 500 ms, not at 300.
  expect([after(299), after(1), after(1000)]).toEqual([0, 1, 1])

  debounce.wait(300)
  debounce.wait(50)
  expect([after(49), after(1), after(1000)]).toEqual([1, 2, 2])

  debounce.wait(300)
  debounce.stop()
  expect(after(1000)).toBe(2)
})
