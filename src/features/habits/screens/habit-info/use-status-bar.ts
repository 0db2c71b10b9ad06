import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useRef } from 'react'
import type { RouteParams } from '@/core/navigation/route-params'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

const { LIGHT, DARK } = STATUS_BAR_STYLES

/** Light on the picture, dark on the white bar that drops in over it, dark again for the next screen. */
export function useStatusBar(navigation: StackNavigationProp<Pick<RouteParams, 'HABIT_INFO'>>) {
  const style = useRef<typeof LIGHT | typeof DARK>(LIGHT)
  useEffect(() => {
    // The first time the picture is not there yet when the screen gets the focus.
    let isFirstFocus = true
    const stopListening = [
      navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) StatusBar.setNewStyle(style.current)
      }),
      navigation.addListener('focus', () => {
        if (!isFirstFocus) StatusBar.setNewStyle(style.current)
        isFirstFocus = false
      }),
      navigation.addListener('blur', () => StatusBar.setNewStyle(DARK)),
    ]
    return () => stopListening.forEach(stop => stop())
  }, [navigation])
  return useLatestCallback((isDark: boolean) => {
    style.current = isDark ? DARK : LIGHT
    StatusBar.setNewStyle(style.current)
  })
}
