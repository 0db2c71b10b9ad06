import { useEffect, useState, type ComponentType } from 'react'
import { isReadyApplication } from '@/core/app-status/readiness'
import { whenCalm } from '@/platform/app-life/idle'

/** Dialogs that can open above many screens. Their code is loaded once the first screen is ready for use. */
export function LaterDialogs() {
  const [Dialogs, setDialogs] = useState<ComponentType>()
  useEffect(() => {
    const load = async () => {
      await isReadyApplication()
      await whenCalm()
      const { RatingDialogs } = await import('@/features/ratings/components/RatingDialogs')
      setDialogs(() => RatingDialogs)
    }
    // This fails in browsers only, without a connection. The app works without these dialogs.
    load().catch(() => undefined)
  }, [])
  return Dialogs ? <Dialogs /> : null
}
