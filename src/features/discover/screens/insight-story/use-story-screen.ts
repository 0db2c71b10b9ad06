import { useFocusEffect, useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useCallback, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { onBack } from '@/platform/app-life/back'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'

type Options = {
  onArrived: () => void
  onFocus: () => void
  onBackPress: () => void
}

/** The fallback if the screen was loaded late and has missed the end of its transition. */
const LONGEST_TRANSITION = 600

/** Tracks the screen's transition and focus, and the back button. */
export function useStoryScreen(options: Options) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>()
  const animations = useAnimationController()
  const [animText] = useState(() => new Animated.Value(1))
  const [hasArrived, setHasArrived] = useState(false)
  const isFocused = useIsScreenFocused()
  const onFocus = useLatestCallback(options.onFocus)
  const onBackPress = useLatestCallback(options.onBackPress)
  const onArrived = useLatestCallback(options.onArrived)

  useEffect(() => {
    const arrive = () => setHasArrived(true)
    const timer = setTimeout(arrive, LONGEST_TRANSITION)
    const stopListening = navigation.addListener('transitionEnd', ({ data }) => !data.closing && arrive())
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [navigation])
  useEffect(() => {
    if (!hasArrived) return
    onArrived()
    void animations.start(timing(animText, { toValue: 0, duration: 500 }))
  }, [hasArrived, onArrived, animations, animText])

  useHiddenTabBar()
  useFocusEffect(
    useCallback(() => {
      StatusBar.setNewStyle(STATUS_BAR_STYLES.LIGHT)
      onFocus()
      const stopListening = onBack(() => {
        onBackPress()
        return true
      })
      return () => {
        stopListening()
        StatusBar.setNewStyle(STATUS_BAR_STYLES.DARK)
      }
    }, [onFocus, onBackPress]),
  )
  /** The neighbours of the shown story are only rendered when the screen is ready. */
  return { animText, isReady: hasArrived && isFocused }
}
