import { Animated } from 'react-native'

type Config = { toValue: number; duration?: number; easing?: (time: number) => number }
type OnEnd = (result: { finished: boolean }) => void

const FRAME_MS = 10
const { stopAnimation } = Animated.Value.prototype
/** The function that stops the running animation of each value. */
const running = new WeakMap<Animated.Value, () => void>()

function timing(value: Animated.Value, { toValue, duration = 500, easing = time => time }: Config) {
  const start = (onEnd?: OnEnd) => {
    let from = 0
    value.stopAnimation(now => (from = now))
    const startedAt = Date.now()
    const end = (finished: boolean) => {
      clearInterval(frames)
      running.delete(value)
      onEnd?.({ finished })
    }
    const frames = setInterval(() => {
      const part = Math.min(1, (Date.now() - startedAt) / duration)
      value.setValue(from + (toValue - from) * easing(part))
      if (part === 1) end(true)
    }, FRAME_MS)
    running.set(value, () => end(false))
  }
  return { start, stop: () => running.get(value)?.() }
}

/**
 * In tests, React Native Web ends animations at once. This gives them their real duration, for use with fake timers.
 */
export function letMotionTakeTime() {
  jest.spyOn(Animated, 'timing').mockImplementation(timing as never)
  jest.spyOn(Animated.Value.prototype, 'stopAnimation').mockImplementation(function (this: Animated.Value, tell) {
    running.get(this)?.()
    stopAnimation.call(this, tell)
  })
}
