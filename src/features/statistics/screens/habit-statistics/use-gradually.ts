import { startTransition, useEffect, useState } from 'react'

/**
 * How many of some parts may be drawn by now: one more after the other, so that the page can be scrolled in between.
 * None before `canBegin`.
 */
export function useGradually(count: number, canBegin = true) {
  const [drawn, setDrawn] = useState(0)
  const isDue = drawn < count && (canBegin || drawn > 0)
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => startTransition(() => setDrawn(drawn + 1)))
    return () => clearTimeout(timer)
  }, [drawn, isDue])
  return drawn
}
