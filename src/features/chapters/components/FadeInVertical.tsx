import { useMemo, type ComponentProps, type ReactNode } from 'react'
import { Animated } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import type { TimeWindow } from '@/ui/animations/crossing-windows'
import { getAnimStyleFadeInVertical } from './page-buttons/page-button-styles'

type Props = {
  /** The page's entrance animation, and the range of it in which this element appears. */
  progress: AnimatedNodeInput
  window?: Readonly<TimeWindow>
  /** The vertical offset from which it slides in. */
  offset?: number
  style?: ComponentProps<typeof Animated.View>['style']
  children?: ReactNode
}

/** An element that fades and slides in with its page. */
export function FadeInVertical({ progress, window: [start, end] = [0, 1], offset, style, children }: Props) {
  const fadingStyle = useMemo(
    () => [style, getAnimStyleFadeInVertical(between(progress, start, end), { offset })],
    [style, progress, start, end, offset],
  )
  return <Animated.View style={fadingStyle}>{children}</Animated.View>
}
