import { useMemo } from 'react'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { getAnimStyleFadeInVertical } from './page-buttons/page-button-styles'

/** A style, and over it the way in of one element, which takes a part of its page's way in. */
export const useGetAnimStyleFadeInVertical = <Style>(
  style: Style,
  progress: AnimatedNodeInput,
  start = 0,
  end = 1,
  offset?: number,
) =>
  useMemo(() => {
    const isWhole = start === 0 && end === 1
    const own = isWhole
      ? progress
      : progress.interpolate({ inputRange: [start, end], outputRange: [0, 1], extrapolate: 'clamp' })
    return [style, getAnimStyleFadeInVertical(own, { offset })]
  }, [style, progress, start, end, offset])
