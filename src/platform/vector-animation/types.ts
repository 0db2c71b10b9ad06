import type { Animated, StyleProp, ViewStyle } from 'react-native'

/** The content of an animation file. */
export type VectorData = Record<string, unknown>

export type VectorProps = {
  source: VectorData
  /** From 0, the first picture, to 1, the last. Run the value that drives it with `useNativeDriver: false`. */
  progress?: number | Animated.Value | Animated.AnimatedInterpolation<number>
  /** Without `progress` it plays by its own clock. */
  isPaused?: boolean
  isLooped?: boolean
  /** Plays only from one picture to another. */
  frames?: [from: number, to: number]
  fit?: 'contain' | 'cover'
  style?: StyleProp<ViewStyle>
  /** The first picture is there. */
  onReady?: () => void
  /** Also told, at once, when the file is no animation: nobody should wait for its end. */
  onEnded?: () => void
}

/** Files come from a server, and the players crash on anything else. */
export function isVectorData(source: unknown): source is VectorData {
  if (typeof source !== 'object' || source === null) return false
  const { fr, ip, op, w, h, layers } = source as VectorData
  return [fr, ip, op, w, h].every(Number.isFinite) && Array.isArray(layers)
}
