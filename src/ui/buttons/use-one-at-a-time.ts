import { useRef, useState } from 'react'

/** Work that ends within this time needs no loader. */
const SHORT_MS = 250

/** Runs one piece of work at a time. `isLong`: it takes so long that the person should see that something happens. */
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
