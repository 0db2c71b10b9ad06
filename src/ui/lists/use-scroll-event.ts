import { useMemo } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'

type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** The `onScroll` of an animated list or scroll view: `value` follows its vertical offset. `_end` is for browsers. */
export function useScrollEvent(value: Animated.Value, _end?: number) {
  return useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { y: value } } }], { useNativeDriver: true }) as OnScroll,
    [value],
  )
}
