import { useDeferredValue, useState } from 'react'

/**
 * Whether it has been so at least once. What nobody has needed yet is not drawn then, and its first drawing holds up
 * nothing that is more urgent.
 */
export function useEver(isSo: boolean): boolean {
  const [hasBeenSo, setHasBeenSo] = useState(isSo)
  if (isSo && !hasBeenSo) setHasBeenSo(true)
  return useDeferredValue(hasBeenSo)
}
