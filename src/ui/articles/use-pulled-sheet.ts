import { useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { setVisibleTabBar } from '@/core/navigation/slice'
import { useAppDispatch } from '@/core/store/hooks'
import { onBack } from '@/platform/app-life/back'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { GestureCloseHandle } from './GestureCloseWrapper'

/** For a page of content above another screen: it can be dragged down to close it, and hides the tab bar. */
export function usePulledSheet(leave: () => void) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>()
  const dispatch = useAppDispatch()
  const wrapper = useRef<GestureCloseHandle>(null)
  const [values] = useState(() => ({ panValue: new Animated.Value(0), scrollValue: new Animated.Value(0) }))
  const [isOpened, setIsOpened] = useState(false)
  const close = useLatestCallback(leave)
  const follow = useLatestCallback((offset: number) => wrapper.current?.setScrollVal(offset))

  useEffect(() => {
    const stopListening = [
      navigation.addListener('focus', () => dispatch(setVisibleTabBar(false))),
      navigation.addListener('blur', () => dispatch(setVisibleTabBar(true))),
      navigation.addListener('transitionEnd', ({ data }) => setIsOpened(!data.closing)),
    ]
    return () => stopListening.forEach(stop => stop())
  }, [navigation, dispatch])
  useEffect(() => {
    if (!isOpened) return
    return onBack(() => {
      close()
      return true
    })
  }, [isOpened, close])

  return { ...values, wrapper, close, follow }
}
