import { useEffect, useRef } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options<Args extends unknown[]> = { onCall?: (...args: Args) => void; timeout?: number }

/** Calls `onCall` at once and `callback` after the timeout, unless the component has unmounted by then. */
export function useTimeoutCall<Args extends unknown[]>(
  callback: (...args: Args) => void,
  { onCall, timeout = 300 }: Options<Args> = {},
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return useLatestCallback((...args: Args) => {
    onCall?.(...args)
    timer.current = setTimeout(() => callback(...args), timeout)
  })
}
