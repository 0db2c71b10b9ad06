import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

const FADE = { duration: 300, easing: Easing.linear }

/** A button that fades in once and is enabled after that. */
export function useFadeInButton() {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(0))
  const [isShown, setIsShown] = useState(false)
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    if (!isShown) return
    void controller.start(timing(value, { toValue: 1, ...FADE })).then(({ finished }) => finished && setIsReady(true))
  }, [controller, value, isShown])
  return {
    value,
    isShown,
    isReady,
    show: () => setIsShown(true),
    hide() {
      if (isReady) void controller.start(timing(value, { toValue: 2, ...FADE }))
    },
  }
}
