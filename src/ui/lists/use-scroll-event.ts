import { useMemo } from 'react'
import { Animated } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { OnScroll, ScrollEventOptions } from './scroll-event-options'

/**
 * The `onScroll` of an animated list or scroll view: `value` follows its vertical offset. Without a listener no
 * JavaScript runs meanwhile.
 */
export function useScrollEvent(value: Animated.Value, { onScroll }: ScrollEventOptions = {}) {
  const report = useLatestCallback<Parameters<OnScroll>, void>(event => onScroll?.(event))
  const listener = onScroll && report
  return useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: value } } }], {
        useNativeDriver: true,
        listener,
      }) as OnScroll,
    [value, listener],
  )
}
