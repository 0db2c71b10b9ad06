import { useState } from 'react'

type LoadStatus = 'loading' | 'failed' | 'loaded'

/** The status of several loads. Once loaded, reloading doesn't change the status. */
export function useLoads<Name extends string>(initial: Record<Name, LoadStatus>) {
  const [status, setStatus] = useState(initial)
  const set = (name: Name, value: LoadStatus) => setStatus(all => ({ ...all, [name]: value }))

  const run = async (name: Name, load: () => Promise<unknown>, showsLoading = status[name] === 'failed') => {
    if (showsLoading) set(name, 'loading')
    try {
      await load()
      set(name, 'loaded')
    } catch {
      // Existing content is kept instead of showing an error.
      setStatus(all => ({ ...all, [name]: all[name] === 'loaded' ? 'loaded' : 'failed' }))
    }
  }
  /** Counts failed loads as running again, before their requests are sent. */
  const retry = (...names: Name[]) =>
    names.forEach(name => {
      if (status[name] === 'failed') set(name, 'loading')
    })
  return { status, run, retry }
}
