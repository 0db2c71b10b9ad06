import { startTransition, useEffect, useState } from 'react'
import { afterTransitions } from '@/platform/app-life/transitions'

/**
 * Whether to render content beside the screen. It is rendered with low priority after the running transitions, so that
 * it is ready before somebody swipes to it.
 */
export function useRenderAhead(isNeeded: boolean): boolean {
  const [isDrawn, setIsDrawn] = useState(isNeeded)
  useEffect(() => {
    if (!isDrawn) return afterTransitions(() => startTransition(() => setIsDrawn(true)))
  }, [isDrawn])
  return isDrawn || isNeeded
}
