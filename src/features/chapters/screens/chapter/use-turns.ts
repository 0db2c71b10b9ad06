import { useCallback, useRef } from 'react'

type Work = () => Promise<boolean>

/** One thing at a time: what comes while another one runs is dropped, and answers false. */
export function useTurns() {
  const isBusy = useRef(false)
  return useCallback(async (work: Work) => {
    if (isBusy.current) return false
    isBusy.current = true
    try {
      return await work()
    } finally {
      isBusy.current = false
    }
  }, [])
}
