import { useEffect, useState } from 'react'

/**
 * Work that is done once and that a component waits for. It can begin before anything is drawn, and what has ended by
 * then costs no empty drawing. The gate opens even if the work fails: an app with a fault is better than none.
 */
export function createGate(work: () => Promise<unknown>) {
  let isOpen = false
  let working: Promise<void> | undefined
  const begin = () =>
    (working ??= work()
      .catch(error => console.warn('A part of the start failed', error))
      .then(() => {
        isOpen = true
      }))

  function useIsOpen(): boolean {
    const [isSeenOpen, setIsSeenOpen] = useState(isOpen)
    useEffect(() => void begin().then(() => setIsSeenOpen(true)), [])
    return isSeenOpen
  }
  return { begin, useIsOpen }
}
