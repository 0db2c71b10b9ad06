import { useCallback, useLayoutEffect, useRef, useState } from 'react'

/**
 * A state whose setter resolves after React has rendered it, so that the new components are mounted for what follows.
 */
export function useShown<State extends object>(initial: () => State) {
  const [shown, setShown] = useState(initial)
  const drawn = useRef<(() => void) | undefined>(undefined)
  useLayoutEffect(() => drawn.current?.(), [shown])
  const show = useCallback(
    (next: State) =>
      new Promise<void>(resolve => {
        drawn.current = resolve
        setShown(next)
      }),
    [],
  )
  return [shown, show] as const
}
