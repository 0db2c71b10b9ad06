import { useCallback, useLayoutEffect, useRef, useState } from 'react'

/** State whose setter resolves once React has drawn it, so that what follows finds the new components in place. */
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
