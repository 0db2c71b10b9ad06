import { useMemo } from 'react'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { getAnimStyleFadeInVertical } from './page-buttons/page-button-styles'

/** Adds the entrance animation of an element to its style. The element uses a range of its page's animation. */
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
