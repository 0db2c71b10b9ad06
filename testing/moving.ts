import { Animated } from 'react-native'

type Config = { toValue: number; duration?: number; easing?: (time: number) => number }
type OnEnd = (result: { finished: boolean }) => void

const FRAME_MS = 10
const { stopAnimation } = Animated.Value.prototype
/** How to stop what moves a value. */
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

/** React Native Web ends every animation of a test at once. After this they take their time, which fake timers pass. */
export function letMotionTakeTime() {
  jest.spyOn(Animated, 'timing').mockImplementation(timing as never)
  jest.spyOn(Animated.Value.prototype, 'stopAnimation').mockImplementation(function (this: Animated.Value, tell) {
    running.get(this)?.()
    stopAnimation.call(this, tell)
  })
}
