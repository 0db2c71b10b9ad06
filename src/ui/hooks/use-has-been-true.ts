import { useDeferredValue, useState } from 'react'

/**
 * Whether the condition has been true at least once. For content that is mounted when first needed and then stays: its
 * first render is deferred, so that it does not delay more urgent ones.
 */
export function useHasBeenTrue(isTrue: boolean): boolean {
  const [hasBeenTrue, setHasBeenTrue] = useState(isTrue)
  if (isTrue && !hasBeenTrue) setHasBeenTrue(true)
  return useDeferredValue(hasBeenTrue)
}
