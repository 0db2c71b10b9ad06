import { useEffect, useEffectEvent, useState } from 'react'
import type { AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

/** Runs the greeting's entrance once. Answers whether it has ended, which is when the button begins to work. */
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
