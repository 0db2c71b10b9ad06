import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { ScreenElements } from './screen-elements'

/** Two values: while only the lower screen is seen, and once the upper one has come. */
export type Way = readonly [onLower: number, onUpper: number]

export type MovingProps = {
  /** From 0, where only the lower screen is seen, to 1. */
  progress: NonNullable<ScreenElements['progress']>
  x: Way
  y: Way
  scaleX?: Way
  scaleY?: Way
  /** Points on the way and what is seen there. */
  opacity?: { inputRange: number[]; outputRange: number[] }
  style: ViewStyle
  children: ReactNode
}
