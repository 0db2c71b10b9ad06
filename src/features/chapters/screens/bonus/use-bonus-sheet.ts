import { useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ScreenResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { setVisibleTabBar } from '@/core/navigation/slice'
import { useAppDispatch } from '@/core/store/hooks'
import { onBack } from '@/platform/app-life/back'
import type { GestureCloseHandle } from '@/ui/articles/GestureCloseWrapper'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** For a page above the chapter that can be pulled down and away. */
export function useBonusSheet(leave: () => void) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>()
  const dispatch = useAppDispatch()
  const wrapper = useRef<GestureCloseHandle>(null)
  const [values] = useState(() => ({ panValue: new Animated.Value(0), scrollValue: new Animated.Value(0) }))
  const [isOpened, setIsOpened] = useState(false)
  const close = useLatestCallback(leave)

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

  return { ...values, wrapper, close, follow: (offset: number) => wrapper.current?.setScrollVal(offset) }
}

/** Tells the chapter how the page above it ended; only a finished one lets it go on. */
export const returnToChapter = (route: RouteName, finished: boolean) =>
  navigationService.navigate<string>(ROUTES.CHAPTER, { result: { finished, route } satisfies ScreenResult })
