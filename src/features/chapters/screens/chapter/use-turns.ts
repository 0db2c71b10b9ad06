import { useCallback, useRef } from 'react'

type Work = () => Promise<boolean>

/**
 * Runs one task at a time. Others are dropped meanwhile and resolve to false, except for the first one that may wait.
 */
export function useTurns() {
  const running = useRef<Promise<unknown> | null>(null)
  const isSomebodyWaiting = useRef(false)

  return useCallback(async (work: Work, canWait = false): Promise<boolean> => {
    if (running.current) {
      if (!canWait || isSomebodyWaiting.current) return false
      isSomebodyWaiting.current = true
      await running.current.catch(() => undefined)
      isSomebodyWaiting.current = false
    }
    const turn = work()
    running.current = turn
    try {
      return await turn
    } finally {
      running.current = null
    }
  }, [])
}
