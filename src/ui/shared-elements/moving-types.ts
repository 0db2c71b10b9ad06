import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { ScreenElements } from './screen-elements'

/** Start and end of an animated value: while only the lower screen is visible, and when the upper one is open. */
export type Way = readonly [onLower: number, onUpper: number]

export type MovingProps = {
  /** The transition's progress, from 0, where only the lower screen is visible, to 1. */
  progress: NonNullable<ScreenElements['progress']>
  x: Way
  y: Way
  scaleX?: Way
  scaleY?: Way
  /** Opacity by progress. */
  opacity?: { inputRange: number[]; outputRange: number[] }
  style: ViewStyle
  children: ReactNode
}
