import { useEffect, useState, type ComponentType } from 'react'
import { whenCalm } from '@/platform/app-life/idle'
import { isReadyApplication } from './readiness'

/** Dialogs that may come on many screens. Their code is fetched when the first one stands and answers. */
export function LaterDialogs() {
  const [Dialogs, setDialogs] = useState<ComponentType>()
  useEffect(() => {
    const load = async () => {
      await isReadyApplication()
      await whenCalm()
      const { RatingDialogs } = await import('@/features/ratings/components/RatingDialogs')
      setDialogs(() => RatingDialogs)
    }
    // Only a browser can fail here, without a connection. Nobody misses a question then.
    load().catch(() => undefined)
  }, [])
  return Dialogs ? <Dialogs /> : null
}
