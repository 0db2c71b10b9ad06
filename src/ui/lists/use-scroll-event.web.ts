/*
 * Builds a scroll handler that copies the vertical offset into `value`, but no further than `end`,
 * and then passes the event on to `onScroll`.
 */
import { useMemo } from 'react'
import type { Animated } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { OnScroll, ScrollEventOptions } from './scroll-event-options'

/** In browsers each change of the value renders all that depends on it. */
export function useScrollEvent(value: Animated.Value, { end = Infinity, onScroll }: ScrollEventOptions = {}) {
  const report = useLatestCallback<Parameters<OnScroll>, void>(event => onScroll?.(event))
  return useMemo((): OnScroll => {
    let last = 0
    return event => {
      const offset = Math.min(event.nativeEvent.contentOffset.y, end)
      // With an `end` of 100, offsets of 120 and 150 both become 100, so the second sets nothing.
      if (offset !== last) value.setValue(offset)
      last = offset
      report(event)
    }
  }, [value, end, report])
}
