import { useRef, useState } from 'react'

/** Shorter work needs no loading indicator. */
const SHORT_MS = 250

/**
 * For actions that must not run at the same time, such as those of several buttons: ignores a call of `run` while the
 * last one is still running. `isLong` says when to show a loading indicator. For a single button, `disableOnPromise` of
 * `TouchableComponent` is enough.
 */
export function useOneAtATime() {
  const isRunning = useRef(false)
  const [isLong, setIsLong] = useState(false)

  async function run(work: () => unknown) {
    if (isRunning.current) return
    isRunning.current = true
    const timer = setTimeout(() => setIsLong(true), SHORT_MS)
    try {
      await work()
    } finally {
      clearTimeout(timer)
      isRunning.current = false
      setIsLong(false)
    }
  }
  return { isLong, run }
}
