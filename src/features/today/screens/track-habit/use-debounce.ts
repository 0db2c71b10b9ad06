import { useEffect, useState } from 'react'
import { watchAppState } from '@/platform/app-life/app-state'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/**
 * Calls back once the calls have settled, with the arguments of the last one. What still waits is done at once by
 * `flush`, when the component goes and when the person leaves the app: a sleeping app would forget it.
 */
export function useDebounce<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
  const latest = useLatestCallback(callback)
  const [debounced] = useState(() => createDebounce(latest, wait))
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

function createDebounce<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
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
