import { createMotion } from './motion'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('tells once that a list rests, and who has moved it', () => {
  const rests: boolean[] = []
  const start = jest.fn()
  const motion = createMotion(isByHand => rests.push(isByHand), start)

  motion.hold()
  expect(start).not.toHaveBeenCalled()
  motion.moved()
  jest.advanceTimersByTime(1000) // a finger that lies still
  expect(rests).toEqual([])
  motion.release()
  motion.moved()
  motion.rest()
  jest.advanceTimersByTime(1000)
  expect(rests).toEqual([true])

  motion.startByCode()
  motion.moved() // a device that never says that it is over
  jest.advanceTimersByTime(1000)
  motion.moved()
  jest.advanceTimersByTime(1000)
  expect(rests).toEqual([true, false, true])
  expect(start).toHaveBeenCalledTimes(2)
})
