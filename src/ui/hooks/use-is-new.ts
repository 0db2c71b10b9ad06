import { useEffect, useState } from 'react'

/** A card that grows into its page needs as long. */
const QUICK_PRESS = 300

/**
 * True for a moment after the topmost screen, dialog or step has changed. An empty view then takes all presses: the new
 * one lies under the finger before it can be seen, so a second quick press was meant for the former one.
 */
export function useIsNew(topmost: string | number): boolean {
  const [known, setKnown] = useState(topmost)
  useEffect(() => {
    const timer = setTimeout(() => setKnown(topmost), QUICK_PRESS)
    return () => clearTimeout(timer)
  }, [topmost])
  return topmost !== known
}
