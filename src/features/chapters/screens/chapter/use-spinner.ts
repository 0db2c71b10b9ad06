import { useState } from 'react'

const LONG_WAIT = 700

/** Whether to show a spinner, because work takes long. Short work shows none, so that it doesn't flicker. */
export function useSpinner() {
  const [isWaiting, setIsWaiting] = useState(false)
  const waitFor = <Result>(work: Promise<Result>) => {
    const timer = setTimeout(setIsWaiting, LONG_WAIT, true)
    return work.finally(() => {
      clearTimeout(timer)
      setIsWaiting(false)
    })
  }
  return { isWaiting, waitFor }
}
