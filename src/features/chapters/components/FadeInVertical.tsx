import type { ComponentProps, ReactNode } from 'react'
import { Animated } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import type { TimeWindow } from '@/ui/animations/crossing-windows'
import { useGetAnimStyleFadeInVertical } from './use-get-anim-style-fade-in-vertical'

type Props = {
  /** The page's way in, and the part of it during which this element comes. */
  progress: AnimatedNodeInput
  window?: Readonly<TimeWindow>
  /** From where it slides to its place. */
  offset?: number
  style?: ComponentProps<typeof Animated.View>['style']
  children?: ReactNode
}

/** One element of a page on its way in. */
export function FadeInVertical({ progress, window: [start, end] = [0, 1], offset, style, children }: Props) {
  const fadingStyle = useGetAnimStyleFadeInVertical(style, progress, start, end, offset)
  return <Animated.View style={fadingStyle}>{children}</Animated.View>
}
