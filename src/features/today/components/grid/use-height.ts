/*
 * Follows the measured height of some content with an animated value: the first height is taken at
 * once, later ones are approached in 150 ms.
 */
import { useCallback, useRef, useState } from 'react'
import { Animated, Easing, type LayoutChangeEvent } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

/** Animates the container's height when the layout changes, so that the content below doesn't jump. */
export function useHeight() {
  const [heightIsReady, setHeightIsReady] = useState(false)
  const [animValueHeight] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const lastHeight = useRef(0)

  const handleLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const { height } = layout
      // A height of 0 is ignored, because 0 in lastHeight means that nothing has been measured
      // yet. An unchanged height starts no new animation.
      if (!height || height === lastHeight.current) return
      const isFirst = lastHeight.current === 0
      lastHeight.current = height
      if (isFirst) {
        animValueHeight.setValue(height)
        setHeightIsReady(true)
      } else {
        // The native driver can't animate height, which is a layout property.
        const run = { toValue: height, duration: 150, easing: Easing.ease, useNativeDriver: false }
        void controller.start(timing(animValueHeight, run))
      }
    },
    [animValueHeight, controller],
  )
  return { animValueHeight, heightIsReady, handleLayout }
}
