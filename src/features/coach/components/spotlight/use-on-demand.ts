import { useCallback, useEffect, useState } from 'react'

/**
 * A spotlight comes into being when it is wanted, and ends when it has gone out. So each begins afresh, and a screen
 * may hold many of them.
 */
export function useOnDemand(isWanted: boolean, delay: number) {
  const [isThere, setIsThere] = useState(false)
  useEffect(() => {
    if (!isWanted || isThere) return
    const timer = setTimeout(setIsThere, delay, true)
    return () => clearTimeout(timer)
  }, [isWanted, isThere, delay])
  const end = useCallback(() => setIsThere(false), [])
  return { isThere, end }
}
