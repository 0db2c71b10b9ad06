import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { MovingProps, Way } from './moving-types'

const STILL: Way = [1, 1]

/**
 * A box that moves along with a card. The toolkit would draw each one anew for every frame, and there are two dozen of
 * them, so they are moved by hand.
 */
export function Moving({ progress, x, y, scaleX = STILL, scaleY = STILL, opacity, style, children }: MovingProps) {
  const box = useRef<View>(null)
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const fade = opacity && progress.interpolate({ ...opacity, extrapolate: 'clamp' })
    const isScaled = scaleX !== STILL || scaleY !== STILL
    const show = (value: number) => {
      const at = ([from, to]: Way) => from + (to - from) * Math.max(0, Math.min(value, 1))
      const scale = isScaled ? ` scale(${at(scaleX)}, ${at(scaleY)})` : ''
      element.style.transform = `translate(${at(x)}px, ${at(y)}px)${scale}`
      if (fade) element.style.opacity = String(read(fade))
    }
    // What only moves need not be painted again. What is scaled must be, or it would stay as coarse as it begins.
    if (!isScaled) element.style.willChange = 'transform, opacity'
    show(read(progress))
    const listener = progress.addListener(({ value }) => show(value as unknown as number))
    return () => progress.removeListener(listener)
  }, [progress, x, y, scaleX, scaleY, opacity])
  return (
    <View ref={box} style={style}>
      {children}
    </View>
  )
}

const read = (value: unknown) => (value as { __getValue: () => number }).__getValue()
