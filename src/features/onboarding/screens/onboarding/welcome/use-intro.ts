import { useEffect, useEffectEvent, useState } from 'react'
import type { AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

/** Runs the entrance animation once. Returns true after it has ended, to enable the button. */
export function useIntro(create: () => AnimationHandle, onEnded: () => void): boolean {
  const [hasEnded, setHasEnded] = useState(false)
  const controller = useAnimationController()
  const run = useEffectEvent(async () => {
    const { finished } = await controller.start(create())
    if (!finished) return
    onEnded()
    setHasEnded(true)
  })
  useEffect(() => void run(), [])
  return hasEnded
}
