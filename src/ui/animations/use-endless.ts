import { useEffect, useRef } from 'react'
import { loop, type AnimationHandle } from './combinators'
import { useReducedMotion } from './reduced-motion'
import { useIsSeen } from './use-is-seen'

/**
 * Repeats an animation for as long as its screen is seen and the system does not ask for less motion.
 * `create` is called anew whenever `deps` change; null means there is nothing to move yet.
 */
export function useEndless(create: () => AnimationHandle | null, deps: readonly unknown[]) {
  const isSeen = useIsSeen()
  const isReduced = useReducedMotion()
  const newest = useRef(create)
  useEffect(() => {
    newest.current = create
  })
  useEffect(() => {
    if (!isSeen || isReduced) return
    const animation = newest.current()
    if (!animation) return
    const endless = loop(animation)
    endless.start()
    return () => endless.stop()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says when it has to start anew
  }, [isSeen, isReduced, ...deps])
}
