import { useMemo } from 'react'
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * In browsers each change of the value renders all that depends on it. Beyond `end`, from where nothing changes any
 * more, the value stays as it is.
 */
export function useScrollEvent(value: Animated.Value, end = Infinity) {
  return useMemo(() => {
    let last = 0
    return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const offset = Math.min(nativeEvent.contentOffset.y, end)
      if (offset !== last) value.setValue(offset)
      last = offset
    }
  }, [value, end])
}
