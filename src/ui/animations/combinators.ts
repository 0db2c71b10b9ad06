import { Animated } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

export type EndResult = { finished: boolean }

/** Animations that can be combined here. React Native's own ones have this type too. */
export type AnimationHandle = {
  /** `onEnd` is called once. `finished` is false if the animation was stopped. */
  start(onEnd?: (result: EndResult) => void): void
  stop(): void
}

type Members = (AnimationHandle | null | undefined | false)[]

/** An animation that throws counts as stopped. */
const run = (animation: AnimationHandle) =>
  new Promise<EndResult>(resolve => animation.start(resolve)).catch((): EndResult => ({ finished: false }))

const withoutGaps = (members: Members) => members.filter(member => !!member)

export function delay(ms = 500): AnimationHandle {
  let end: ((finished: boolean) => void) | null = null
  return {
    start(onEnd) {
      if (end) return
      const timer = setTimeout(() => end?.(true), ms)
      end = finished => {
        clearTimeout(timer)
        end = null
        onEnd?.({ finished })
      }
    },
    stop: () => end?.(false),
  }
}

/** Sets a value without animating it, for example back to the start of a loop. */
export const jump = (value: Animated.Value, toValue: number): AnimationHandle => ({
  start(onEnd) {
    value.setValue(toValue)
    onEnd?.({ finished: true })
  },
  stop() {},
})

/**
 * Repeats an animation until it is stopped. In components use `useRepeatedAnimation`, which pauses while the screen is
 * covered.
 */
export function loop(animation: AnimationHandle): AnimationHandle {
  return {
    start(onEnd) {
      const again = () => animation.start(result => (result.finished ? again() : onEnd?.(result)))
      again()
    },
    stop: () => animation.stop(),
  }
}

/** Runs all at the same time; ends with the last of them. */
export function parallel(animations: Members): AnimationHandle {
  const members = withoutGaps(animations)
  let isRunning = false
  return {
    start(onEnd) {
      if (isRunning) return
      if (members.length === 0) return onEnd?.({ finished: true })
      isRunning = true
      Promise.all(members.map(run)).then(results => {
        isRunning = false
        onEnd?.({ finished: results.every(result => result.finished) })
      })
    },
    stop() {
      if (isRunning) members.forEach(member => member.stop())
    },
  }
}

/** Runs one after another. If one is stopped, the sequence ends. */
export function sequence(animations: Members): AnimationHandle {
  const members = withoutGaps(animations)
  let running: AnimationHandle | null = null
  // `stop` may be called between two members, when none is running.
  let isStopped = false

  async function runAll(): Promise<EndResult> {
    for (const member of members) {
      running = member
      const { finished } = await run(member)
      if (!finished || isStopped) return { finished: false }
    }
    return { finished: true }
  }
  return {
    start(onEnd) {
      if (running) return
      if (members.length === 0) return onEnd?.({ finished: true })
      isStopped = false
      runAll().then(result => {
        running = null
        onEnd?.(result)
      })
    },
    stop() {
      isStopped = true
      running?.stop()
    },
  }
}

export type TimingConfig = Omit<Animated.TimingAnimationConfig, 'toValue' | 'useNativeDriver'> & {
  toValue: number
  /** False for layout properties, such as a width. */
  useNativeDriver?: boolean
}

export function timing(value: Animated.Value, config: TimingConfig) {
  let running: AnimationHandle | null = null
  return {
    start(onEnd?: (result: EndResult) => void) {
      if (running) return
      // In browsers lists render further items only while no "interaction" runs, so an endless one would block them.
      const settings = { useNativeDriver: NATIVE_DRIVER, isInteraction: false, ...config }
      running = Animated.timing(value, settings)
      running.start(result => {
        // Before `onEnd`, because a loop starts the animation again in there.
        running = null
        onEnd?.(result)
      })
    },
    stop() {
      running?.stop()
      running = null
    },
    getValue: () => value,
    getConfig: () => config,
  } satisfies AnimationHandle & Record<string, unknown>
}
