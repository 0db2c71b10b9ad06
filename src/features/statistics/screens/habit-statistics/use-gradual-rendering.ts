import { startTransition, useEffect, useState } from 'react'

/**
 * Returns how many parts to render, increasing one by one, so that the page stays responsive in between. 0 until
 * `canBegin`.
 */
export function useGradualRendering(count: number, canBegin = true) {
  const [drawn, setDrawn] = useState(0)
  const isDue = drawn < count && (canBegin || drawn > 0)
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => startTransition(() => setDrawn(drawn + 1)))
    return () => clearTimeout(timer)
  }, [drawn, isDue])
  return drawn
}
