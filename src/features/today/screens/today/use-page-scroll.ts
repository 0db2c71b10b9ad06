import { useCallback, useMemo, useRef, useState } from 'react'
import { Animated, type ScrollView, type ViewStyle } from 'react-native'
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
  const pageProps = { ...PAGE, ref: page, onScroll }
  return { pageProps, scrollYAnimatedValue, scrollTo, scrollToTop }
}

const PAGE = {
  testID: 'today',
  bounces: false,
  // Tips bring what they point at into view, also near the end of the page.
  scrollToOverflowEnabled: true,
  showsVerticalScrollIndicator: false,
  scrollEventThrottle: 16,
  // Else some browsers take a finger that moves sideways for the wish to leave the app.
  style: { touchAction: 'pan-y' } as ViewStyle,
}
