/*
 * Checks how animations end, repeat and stop when combined, how the controller replaces one with
 * another, and how staggered time windows are calculated. Fake timers drive the delays, and the
 * asynchronous advance also lets promises settle, on which sequences and groups depend between
 * members.
 */
import { Animated } from 'react-native'
import { AnimationController } from './animation-controller'
import { delay, loop, parallel, sequence, timing, type AnimationHandle, type EndResult } from './combinators'
import { getCrossingStartEndValues } from './crossing-windows'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

/**
 * Starts the animation and returns a list that fills later, so a test can check both that an end
 * was reported and that it was reported once.
 */
function follow(animation: AnimationHandle) {
  const ends: EndResult[] = []
  animation.start(end => ends.push(end))
  return ends
}

it('runs a sequence to its end and repeats it in a loop', async () => {
  const value = new Animated.Value(0)
  const steps = sequence([delay(100), null, timing(value, { toValue: 1, duration: 200 })])
  const ends = follow(steps)
  // The gap is skipped and the steps take 100 + 200 ms. After 90 ms the delay still runs; after
  // 340 ms both are over.
  await jest.advanceTimersByTimeAsync(90)
  expect([ends, (value as unknown as { __getValue(): number }).__getValue()]).toEqual([[], 0])
  await jest.advanceTimersByTimeAsync(250)
  expect(ends).toEqual([{ finished: true }])

  const rounds = jest.fn()
  // Each round waits 100 ms and then counts, so 350 ms hold three rounds. Stopping ends the fourth
  // during its delay, which the loop passes on as its own end.
  const endless = loop(sequence([delay(100), { start: onEnd => (rounds(), onEnd?.({ finished: true })), stop() {} }]))
  const endlessEnds = follow(endless)
  await jest.advanceTimersByTimeAsync(350)
  expect([rounds.mock.calls.length, endlessEnds]).toEqual([3, []])
  endless.stop()
  await jest.advanceTimersByTimeAsync(500)
  expect([rounds.mock.calls.length, endlessEnds]).toEqual([3, [{ finished: false }]])
})

it('repeats a single timing', async () => {
  const started = jest.fn()
  // Stands in for the native animation and takes 100 ms. Starts fall at 0, 100 and 200 ms. If
  // `timing` still held its previous run when it calls back, the loop's second start would be
  // ignored.
  const run = delay(100) as unknown as Animated.CompositeAnimation
  jest.spyOn(Animated, 'timing').mockImplementation(() => (started(), run))
  const endless = loop(timing(new Animated.Value(0), { toValue: 1 }))
  endless.start()
  await jest.advanceTimersByTimeAsync(250)
  endless.stop()
  await jest.advanceTimersByTimeAsync(250)
  expect(started).toHaveBeenCalledTimes(3)
})

it('ends a sequence and a group as not finished when a member is stopped', async () => {
  const later = jest.fn()
  const steps = sequence([delay(100), { start: later, stop() {} }])
  const ends = follow(steps)
  steps.stop()

  // Stopping one member does not cut the group short: it waits for the 50 ms delay and only then
  // reports `finished: false`. At 20 ms its list is therefore still empty.
  const short = delay(10)
  const groupEnds = follow(parallel([short, delay(50)]))
  short.stop()
  await jest.advanceTimersByTimeAsync(20)
  expect([ends, later.mock.calls, groupEnds]).toEqual([[{ finished: false }], [], []])
  await jest.advanceTimersByTimeAsync(40)
  expect([groupEnds, follow(parallel([null]))]).toEqual([[{ finished: false }], [{ finished: true }]])
})

it('does not start the next member when a sequence is stopped just as one has ended', async () => {
  const later = jest.fn()
  const steps = sequence([
    { start: onEnd => onEnd?.({ finished: true }), stop() {} },
    { start: later, stop() {} },
  ])
  const ends = follow(steps)
  // The first member has already called back, but the sequence goes on only in a later microtask.
  // Stopping in between reaches no running member, so the sequence has to remember it.
  steps.stop()
  await jest.advanceTimersByTimeAsync(0)
  expect([ends, later.mock.calls]).toEqual([[{ finished: false }], []])
})

it('keeps the successor of a stopped group under control', async () => {
  const controller = new AnimationController()
  const first = controller.start(parallel([delay(100)]))
  // Stops the first group, whose callback comes after the delay has taken its name. If that
  // callback cleared the name regardless, `stopAll` would no longer find the delay.
  const second = controller.start(delay(200))
  await expect(first).resolves.toEqual({ finished: false })
  controller.stopAll()
  await expect(second).resolves.toEqual({ finished: false })
})

it.each([
  [
    3,
    {},
    [
      [0, 0.5],
      [0.25, 0.75],
      [0.5, 1],
    ],
  ],
  [
    4,
    { duration: 600 },
    [
      [0, 240],
      [120, 360],
      [240, 480],
      [360, 600],
    ],
  ],
  [
    4,
    { crossing: 0 },
    [
      [0, 0.25],
      [0.25, 0.5],
      [0.5, 0.75],
      [0.75, 1],
    ],
  ],
  [
    2,
    { crossing: 1 },
    [
      [0, 1],
      [0, 1],
    ],
  ],
  [0, {}, []],
])('spreads %i windows over the time line', (count, options, windows) => {
  // For 3 windows with the default crossing of 0.5, each lasts 1 / (3 - 1.5 + 0.5) = 0.5 and
  // starts 0.25 after the one before.
  expect(getCrossingStartEndValues(count, options)).toEqual(windows)
})
