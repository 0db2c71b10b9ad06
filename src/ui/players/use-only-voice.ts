import { useEffect } from 'react'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Pauses whoever is heard right now. */
let silence: (() => void) | null = null

/** Podcasts and films never speak at once: while this one is heard, the one before is paused. */
export function useOnlyVoice(isHeard: boolean, pause: () => void) {
  const pauseThis = useLatestCallback(pause)
  useEffect(() => {
    if (!isHeard) return
    silence?.()
    silence = pauseThis
    return () => {
      if (silence === pauseThis) silence = null
    }
  }, [isHeard, pauseThis])
}
