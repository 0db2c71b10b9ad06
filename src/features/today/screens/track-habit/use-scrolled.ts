import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'

/** Reports whether the shown list is scrolled, because a swipe down then scrolls it instead of closing the sheet. */
export function useScrolled(isShown: boolean, onScrolled: (isScrolled: boolean) => void) {
  const isScrolled = useRef(false)
  useEffect(() => {
    if (!isShown) return
    if (isScrolled.current) onScrolled(true)
    return () => {
      if (isScrolled.current) onScrolled(false)
    }
  }, [isShown, onScrolled])

  return useLatestCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isScrolledNow = nativeEvent.contentOffset.y >= dw(10)
    if (isScrolled.current === isScrolledNow) return
    isScrolled.current = isScrolledNow
    onScrolled(isScrolledNow)
  })
}
