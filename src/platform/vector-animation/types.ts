import type { Animated, StyleProp, ViewStyle } from 'react-native'

/** The content of an animation file. */
export type VectorData = Record<string, unknown>

export type VectorProps = {
  source: VectorData
  /** From 0, the first frame, to 1, the last. Animate this value with `useNativeDriver: false`. */
  progress?: number | Animated.Value | Animated.AnimatedInterpolation<number>
  /** For an animation without `progress`, which plays by itself. */
  isPaused?: boolean
  isLooped?: boolean
  /** In milliseconds. The default is the duration in the file. */
  duration?: number
  fit?: 'contain' | 'cover'
  style?: StyleProp<ViewStyle>
  /** The first frame is visible. */
  onReady?: () => void
  /** Also called if the file is not a valid animation, or if a browser could not load the player. */
  onEnded?: () => void
}

/** Files come from a server, and the players crash on anything else. */
export function isVectorData(source: unknown): source is VectorData {
  if (typeof source !== 'object' || source === null) return false
  const { fr, ip, op, w, h, layers } = source as VectorData
  return [fr, ip, op, w, h].every(Number.isFinite) && Array.isArray(layers)
}

/** How fast a file must play to last `duration`. */
export const getSpeed = ({ fr, ip, op }: VectorData, duration?: number) =>
  duration ? ((Number(op) - Number(ip)) / Number(fr)) * (1000 / duration) : 1
