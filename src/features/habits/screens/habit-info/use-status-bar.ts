import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useRef } from 'react'
import type { RouteParams } from '@/core/navigation/route-params'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

const { LIGHT, DARK } = STATUS_BAR_STYLES

/** Light text on the picture; dark text on the white header and after leaving the screen. */
export function useStatusBar(navigation: StackNavigationProp<Pick<RouteParams, 'HABIT_INFO'>>) {
  const style = useRef<typeof LIGHT | typeof DARK>(LIGHT)
  useEffect(() => {
    // On the first focus the picture isn't visible yet.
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
