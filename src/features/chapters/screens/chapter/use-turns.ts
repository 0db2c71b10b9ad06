import { useCallback, useRef } from 'react'

type Work = () => Promise<boolean>

/**
 * One thing at a time: what comes while another one runs is dropped, and answers false. Of those that may wait, the
 * first one comes next.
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
