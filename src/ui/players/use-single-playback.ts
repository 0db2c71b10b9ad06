import { useEffect } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Pauses the player that is audible now. */
let pauseCurrent: (() => void) | null = null

/** Lets only one podcast or video be audible: when this one becomes audible, the last one is paused. */
export function useSinglePlayback(isAudible: boolean, pause: () => void) {
  const pauseThis = useLatestCallback(pause)
  useEffect(() => {
    if (!isAudible) return
    pauseCurrent?.()
    pauseCurrent = pauseThis
    return () => {
      if (pauseCurrent === pauseThis) pauseCurrent = null
    }
  }, [isAudible, pauseThis])
}
