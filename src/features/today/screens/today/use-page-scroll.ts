import { useCallback, useRef, useState } from 'react'
import { Animated, type ScrollView, type ViewStyle } from 'react-native'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'

type ScrollTo = (place: { x?: number; y?: number; animated?: boolean }) => void

/** The page's scroll view. Its offset drives the header without re-rendering. */
export function usePageScroll() {
  const page = useRef<ScrollView>(null)
  const [scrollYAnimatedValue] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scrollYAnimatedValue)
  const scrollTo: ScrollTo = useCallback(place => page.current?.scrollTo({ animated: true, ...place }), [])
  const scrollToTop = useCallback(() => scrollTo({ y: 0 }), [scrollTo])
  const pageProps = { ...PAGE, ref: page, onScroll }
  return { pageProps, scrollYAnimatedValue, scrollTo, scrollToTop }
}

const PAGE = {
  testID: 'today',
  bounces: false,
  // Tips scroll their target into view, even near the end of the page.
  scrollToOverflowEnabled: true,
  showsVerticalScrollIndicator: false,
  scrollEventThrottle: 16,
  // Otherwise some browsers navigate back on horizontal swipes.
  style: { touchAction: 'pan-y' } as ViewStyle,
}
