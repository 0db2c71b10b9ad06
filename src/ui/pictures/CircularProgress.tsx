import { memo, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'

type Props = {
  /** Diameter. */
  size: number
  /** Of the stroke. */
  width: number
  /** From 0, empty, to 100, full. */
  fill: number
  tintColor: string
  /** Of the track. */
  backgroundColor: string
  /** Duration of the animation to a new `fill`. */
  duration?: number
  /** Start with an animation from 0. */
  isFilling?: boolean
  /** Rendered in the centre. */
  children?: ReactNode
}

/**
 * A ring that fills clockwise from the top. It consists of two halves that are rotated, because rotations are animated
 * by the native driver; a stroke of changing length would have to be drawn again for every frame.
 */
export const CircularProgress = memo(function CircularProgress(props: Props) {
  const { size, width, fill, tintColor, backgroundColor, duration = 500, isFilling = false, children } = props
  const from = isFilling ? 0 : fill
  const value = useFollowingValue(fill, { from, duration, easing: Easing.out(Easing.quad) })

  const ring = { width: size, height: size, borderRadius: size / 2, borderWidth: width }
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={[styles.whole, ring, { borderColor: backgroundColor }]} />
      <Half isRight size={size} ring={[ring, { borderColor: tintColor }]} turn={turnOf(value, 0)} />
      <Half size={size} ring={[ring, { borderColor: tintColor }]} turn={turnOf(value, 50)} />
      {children}
    </View>
  )
})

const turnOf = (value: Animated.Value, from: number) =>
  value.interpolate({ inputRange: [from, from + 50], outputRange: ['0deg', '180deg'], extrapolate: 'clamp' })

type HalfProps = {
  isRight?: boolean
  size: number
  ring: object[]
  turn: Animated.AnimatedInterpolation<string>
}

/** Clips one half of the ring. The stroke is in the other half and becomes visible as it rotates into this one. */
function Half({ isRight = false, size, ring, turn }: HalfProps) {
  const near = { left: 0, width: size / 2 }
  const far = { left: size / 2, width: size / 2 }
  const window = isRight ? far : near
  const hidden = isRight ? near : far
  return (
    <View style={[styles.window, window]}>
      <Animated.View style={[styles.whole, { width: size, left: -window.left, transform: [{ rotate: turn }] }]}>
        <View style={[styles.window, hidden]}>
          <View style={[styles.whole, ring, { left: -hidden.left }]} />
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  whole: { position: 'absolute', top: 0, bottom: 0 },
  window: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
})
