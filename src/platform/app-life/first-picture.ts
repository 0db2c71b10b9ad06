import { useDeferredValue, useEffect } from 'react'

let isOver = false

/**
 * False in the first picture of the app's first screen, so that a person can begin while the rest is drawn in small
 * steps. What comes into being later is whole at once.
 */
export function useIsAfterFirstPicture(): boolean {
  useEffect(() => {
    isOver = true
  }, [])
  return useDeferredValue(true, isOver)
}
