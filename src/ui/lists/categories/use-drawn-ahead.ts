import { startTransition, useEffect, useState } from 'react'
import { afterTransitions } from '@/platform/app-life/transitions'

/**
 * Whether to draw what lies beside the screen. It can wait until nothing moves, and is then drawn between the frames, so
 * that it is there before a finger brings it in.
 */
export function useDrawnAhead(isNeeded: boolean): boolean {
  const [isDrawn, setIsDrawn] = useState(isNeeded)
  useEffect(() => {
    if (!isDrawn) return afterTransitions(() => startTransition(() => setIsDrawn(true)))
  }, [isDrawn])
  return isDrawn || isNeeded
}
