import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

export const CARD_MS = 450

/**
 * Fades out the old value before the new one is rendered and faded in. Values are compared by `name`; an empty name
 * means no value. The first value appears without a fade.
 */
export function useFadingValue<Value>(value: Value, name: string) {
  const controller = useAnimationController()
  const [drawn, setDrawn] = useState({ value, name })
  const isDrawn = drawn.name === name
  const target = isDrawn && name ? 1 : 0
  const [opacity] = useState(() => new Animated.Value(target))
  const lastTarget = useRef(target)
  const drawNewest = useLatestCallback(() => setDrawn({ value, name }))

  useEffect(() => {
    const stays = lastTarget.current === target
    lastTarget.current = target
    if (stays) {
      if (!isDrawn) drawNewest()
      return
    }
    void controller
      .start(timing(opacity, { toValue: target, duration: CARD_MS, easing: Easing.ease }))
      .then(({ finished }) => finished && !isDrawn && drawNewest())
  }, [controller, opacity, target, isDrawn, drawNewest])

  return { shown: isDrawn ? value : drawn.value, opacity }
}
