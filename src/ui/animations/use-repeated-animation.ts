import { useEffect } from 'react'
import { loop, type AnimationHandle } from './combinators'
import { useReducedMotion } from './reduced-motion'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/**
 * Repeats an animation while its screen is focused, unless the system's setting "Reduce motion" is on.
 * `create` is called again when `deps` change; null means that there is nothing to animate yet.
 */
export function useRepeatedAnimation(create: () => AnimationHandle | null, deps: readonly unknown[]) {
  const isFocused = useIsScreenFocused()
  const isReduced = useReducedMotion()
  const createNewest = useLatestCallback(create)
  useEffect(() => {
    if (!isFocused || isReduced) return
    const animation = createNewest()
    if (!animation) return
    const endless = loop(animation)
    endless.start()
    return () => endless.stop()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's `deps` say when to restart
  }, [isFocused, isReduced, ...deps])
}
