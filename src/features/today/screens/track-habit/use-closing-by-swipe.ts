import { useNavigation } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { IS_WEB } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'

/** So far from the top of the screen a swipe down still closes the sheet when its list is scrolled. */
const MODAL_HEIGHT = dh(220)

/** A swipe down closes the sheet, unless it has to scroll the list back first. */
export function useClosingBySwipe(isShown: boolean) {
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>()
  const isScrolled = useRef(false)
  const leaveToList = useLatestCallback((isLeft: boolean) => {
    // The navigator of a browser has no such gesture.
    if (!IS_WEB) navigation.setOptions({ gestureResponseDistance: isLeft ? MODAL_HEIGHT : WINDOW.height })
  })
  useEffect(() => {
    if (!isShown) return
    if (isScrolled.current) leaveToList(true)
    return () => {
      if (isScrolled.current) leaveToList(false)
    }
  }, [isShown, leaveToList])

  return useLatestCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isScrolledNow = nativeEvent.contentOffset.y >= dw(10)
    if (isScrolled.current === isScrolledNow) return
    isScrolled.current = isScrolledNow
    leaveToList(isScrolledNow)
  })
}
