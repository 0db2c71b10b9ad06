import { useCallback, useMemo, useRef, useState } from 'react'
import { Animated, type ScrollView } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

export type ScrollTo = (place: { x?: number; y?: number; animated?: boolean }) => void

/** The page's scrolling. Its offset drives the header without drawing anything anew. */
export function usePageScroll() {
  const page = useRef<ScrollView>(null)
  const [scrollYAnimatedValue] = useState(() => new Animated.Value(0))
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollYAnimatedValue } } }], {
        useNativeDriver: NATIVE_DRIVER,
      }),
    [scrollYAnimatedValue],
  )
  const scrollTo: ScrollTo = useCallback(place => page.current?.scrollTo({ animated: true, ...place }), [])
  const scrollToTop = useCallback(() => scrollTo({ y: 0 }), [scrollTo])
  return { page, scrollYAnimatedValue, onScroll, scrollTo, scrollToTop }
}
