import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { onBack } from '@/platform/app-life/back'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import type { GestureCloseHandle } from './GestureCloseWrapper'

/** For a page of content above another screen: it can be dragged down to close it, and hides the tab bar. */
export function usePulledSheet(leave: () => void) {
  useHiddenTabBar()
  const isFocused = useIsScreenFocused()
  const wrapper = useRef<GestureCloseHandle>(null)
  const [values] = useState(() => ({ panValue: new Animated.Value(0), scrollValue: new Animated.Value(0) }))
  const close = useLatestCallback(leave)
  const follow = useLatestCallback((offset: number) => wrapper.current?.setScrollVal(offset))

  useEffect(() => {
    if (!isFocused) return
    return onBack(() => {
      close()
      return true
    })
  }, [isFocused, close])

  return { ...values, wrapper, close, follow }
}
