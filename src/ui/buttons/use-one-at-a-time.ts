import { useRef, useState } from 'react'

/** Shorter work needs no loading indicator. */
const SHORT_MS = 250

/** Ignores a call of `run` while the last one is still running. `isLong` says when to show a loading indicator. */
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
