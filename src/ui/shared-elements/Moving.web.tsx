import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { MovingProps, Way } from './moving-types'

const STILL: Way = [1, 1]

/** The toolkit's own way to hear of an animated value; its listeners alone are silent while nothing is drawn with it. */
type Value = { __attach: () => void; __detach: () => void; __getValue: () => number }

/**
 * A box that moves along with a card. The toolkit would draw each one anew for every frame, and there are two dozen of
 * them, so they are moved by hand.
 */
export function Moving({ progress, x, y, scaleX = STILL, scaleY = STILL, opacity, style, children }: MovingProps) {
  const box = useRef<View>(null)
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const follow = (curve: NonNullable<MovingProps['opacity']>) =>
      progress.interpolate({ ...curve, extrapolate: 'clamp' }) as typeof progress & Value
    const way = follow({ inputRange: [0, 1], outputRange: [0, 1] })
    const fade = opacity && follow(opacity)
    const isScaled = scaleX !== STILL || scaleY !== STILL
    const show = () => {
      const place = way.__getValue()
      const at = ([from, to]: Way) => from + (to - from) * place
      const scale = isScaled ? ` scale(${at(scaleX)}, ${at(scaleY)})` : ''
      element.style.transform = `translate(${at(x)}px, ${at(y)}px)${scale}`
      if (fade) element.style.opacity = String(fade.__getValue())
    }
    // What only moves need not be painted again. What is scaled must be, or it would stay as coarse as it begins.
    if (!isScaled) element.style.willChange = 'transform, opacity'
    show()
    way.__attach()
    way.addListener(show)
    return () => {
      way.removeAllListeners()
      way.__detach()
    }
  }, [progress, x, y, scaleX, scaleY, opacity])
  return (
    <View ref={box} style={style}>
      {children}
    </View>
  )
}
