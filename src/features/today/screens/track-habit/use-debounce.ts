import { useEffect, useState } from 'react'
import { watchAppState } from '@/platform/app-life/app-state'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/**
 * Debounces a callback. A pending call runs at once on `flush`, on unmount and when the app goes to the background,
 * where timers may never fire.
 */
export function useDebounce<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
  const latest = useLatestCallback(callback)
  const [debounced] = useState(() => createFlushable(latest, wait))
  useEffect(() => {
    const unwatch = watchAppState(state => {
      if (state !== 'active') debounced.flush()
    })
    return () => {
      unwatch()
      debounced.flush()
    }
  }, [debounced])
  return debounced
}

function createFlushable<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let pending: Args | null = null
  const flush = () => {
    clearTimeout(timer)
    const args = pending
    pending = null
    if (args) callback(...args)
  }
  const call = (...args: Args) => {
    clearTimeout(timer)
    pending = args
    timer = setTimeout(flush, wait)
  }
  return { call, flush }
}
