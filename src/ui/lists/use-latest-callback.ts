import { useCallback, useLayoutEffect, useRef } from 'react'

/** A function that stays the same for a component's whole life and calls the newest one given. */
export function useLatestCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback)
  useLayoutEffect(() => {
    latest.current = callback
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
