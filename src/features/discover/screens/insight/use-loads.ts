import { useState } from 'react'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

export type LoadStatus = 'loading' | 'failed' | 'loaded'

/** How each of several loads went. One that has succeeded before runs unseen. */
export function useLoads<Name extends string>(initial: Record<Name, LoadStatus>) {
  const [status, setStatus] = useState(initial)
  const set = (name: Name, value: LoadStatus) => setStatus(all => ({ ...all, [name]: value }))

  const run = useLatestCallback(
    async (name: Name, load: () => Promise<unknown>, isSeen = status[name] === 'failed') => {
      if (isSeen) set(name, 'loading')
      try {
        await load()
        set(name, 'loaded')
      } catch {
        // What is there already is better than a word about a failure.
        setStatus(all => ({ ...all, [name]: all[name] === 'loaded' ? 'loaded' : 'failed' }))
      }
    },
  )
  return { status, run }
}
