import { Animated } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

export type EndResult = { finished: boolean }

/** What can be started and stopped. React Native's own animations fit too, so all of them mix. */
export type AnimationHandle = {
  /** `onEnd` hears once how it ended: `finished` is false when it was stopped. */
  start(onEnd?: (result: EndResult) => void): void
  stop(): void
}

type Members = (AnimationHandle | null | undefined | false)[]

const run = (animation: AnimationHandle) =>
  new Promise<EndResult>((resolve, reject) => {
    try {
      animation.start(resolve)
    } catch (error) {
      reject(error)
    }
  }).catch((): EndResult => ({ finished: false }))

const withoutGaps = (members: Members) => members.filter(member => Boolean(member)) as AnimationHandle[]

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

/** Sets a value without a way to it, for example back to the start of a loop. */
export const jump = (value: Animated.Value, toValue: number): AnimationHandle => ({
  start(onEnd) {
    value.setValue(toValue)
    onEnd?.({ finished: true })
  },
  stop() {},
})

/** Again and again, until it is stopped. For motion on a screen use `useEndless`, which rests while nobody sees it. */
export function loop(animation: AnimationHandle): AnimationHandle {
  return {
    start(onEnd) {
      const again = () => animation.start(result => (result.finished ? again() : onEnd?.(result)))
      again()
    },
    stop: () => animation.stop(),
  }
}

/** All at once; ends with the last of them. */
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

/** One after the other; a member that is stopped ends them all. */
export function sequence(animations: Members): AnimationHandle {
  const members = withoutGaps(animations)
  let running: AnimationHandle | null = null
  // Between two members nothing runs that could be stopped, so the wish is kept.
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

type TimingConfig = Omit<Animated.TimingAnimationConfig, 'toValue' | 'useNativeDriver'> & {
  toValue: number
  /** False for what only layout can show, such as a width. */
  useNativeDriver?: boolean
}

export function timing(value: Animated.Value, config: TimingConfig) {
  let running: AnimationHandle | null = null
  return {
    start(onEnd?: (result: EndResult) => void) {
      if (running) return
      // In a browser lists draw their next items only while no "interaction" runs, and an endless one always does.
      const settings = { useNativeDriver: NATIVE_DRIVER, isInteraction: false, ...config }
      running = Animated.timing(value, settings)
      running.start(result => {
        // First, because a loop starts it again at once.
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
