import { useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

const FADE = { duration: 300, easing: Easing.linear }

/** A button that comes once, and takes presses when it is there. */
export function useLateButton() {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(0))
  const [isReady, setIsReady] = useState(false)
  const hasCome = useRef(false)
  return {
    value,
    isReady,
    async show() {
      if (hasCome.current) return
      hasCome.current = true
      const { finished } = await controller.start(timing(value, { toValue: 1, ...FADE }))
      if (finished) setIsReady(true)
    },
    hide() {
      if (isReady) void controller.start(timing(value, { toValue: 2, ...FADE }))
    },
  }
}
