import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { between } from '@/ui/animations/between'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

const FADE = { duration: 300, easing: Easing.ease }

/** Cross-fades between two contents. Both are rendered only during the fade. */
export function useCrossFade(isSecond: boolean) {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(isSecond ? 1 : 0))
  const [isSecondSettled, setIsSecondSettled] = useState(isSecond)
  const goal = useRef(isSecond)

  useEffect(() => {
    if (goal.current === isSecond) return
    goal.current = isSecond
    void controller.start(timing(value, { ...FADE, toValue: isSecond ? 1 : 0 })).then(({ finished }) => {
      if (finished) setIsSecondSettled(isSecond)
    })
  }, [isSecond, value, controller])

  return {
    hasFirst: !isSecond || !isSecondSettled,
    hasSecond: isSecond || isSecondSettled,
    firstOpacity: between(value, 0, 0.6, 1, 0),
    secondOpacity: between(value, 0.4, 1),
  }
}
