import { useCallback, useEffect, useState } from 'react'

/**
 * Mounts a spotlight when it becomes visible and unmounts it after it has faded out. So each starts with fresh state,
 * and a screen can contain many of them.
 */
export function useOnDemand(isWanted: boolean, delay: number) {
  const [isMounted, setIsMounted] = useState(false)
  useEffect(() => {
    if (!isWanted || isMounted) return
    const timer = setTimeout(setIsMounted, delay, true)
    return () => clearTimeout(timer)
  }, [isWanted, isMounted, delay])
  const end = useCallback(() => setIsMounted(false), [])
  return { isMounted, end }
}
