import { useRef, useState } from 'react'
import { Animated } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useBackButton } from '@/ui/screens/use-back-button'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import type { GestureCloseHandle } from './GestureCloseWrapper'

/** For a page of content above another screen: it can be dragged down to close it, and hides the tab bar. */
export function usePulledSheet(leave: () => void) {
  useHiddenTabBar()
  const wrapper = useRef<GestureCloseHandle>(null)
  const [values] = useState(() => ({ panValue: new Animated.Value(0), scrollValue: new Animated.Value(0) }))
  const close = useLatestCallback(leave)
  const follow = useLatestCallback((offset: number) => wrapper.current?.setScrollVal(offset))
  useBackButton(close)
  return { ...values, wrapper, close, follow }
}
