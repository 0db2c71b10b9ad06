/*
 * Turns the navigation events of a story screen into a readiness flag and an animated value, and
 * runs the caller's callbacks at the matching moments. Arrival is set by the end of the transition
 * or by a timer and isn't taken back, while focus comes and goes. Everything started on focus is
 * undone on blur.
 */
import { useFocusEffect, useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useCallback, useEffect, useState } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useFollowingValue } from '@/ui/animations/use-following-value'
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
  const [hasArrived, setHasArrived] = useState(false)
  const animText = useFollowingValue(!hasArrived, { duration: 500 })
  const isFocused = useIsScreenFocused()
  // The focus effect depends on this callback and on onBackPress, so a change of either would run
  // the cleanup and call onFocus again.
  const onFocus = useLatestCallback(options.onFocus)
  const onBackPress = useLatestCallback(options.onBackPress)
  const onArrived = useLatestCallback(options.onArrived)

  useEffect(() => {
    const arrive = () => setHasArrived(true)
    // Whichever comes first wins. The later call sets true once more and changes nothing.
    const timer = setTimeout(arrive, LONGEST_TRANSITION)
    // The event also ends a closing transition, which must not count as an arrival.
    const stopListening = navigation.addListener('transitionEnd', ({ data }) => !data.closing && arrive())
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [navigation])
  useEffect(() => {
    if (hasArrived) onArrived()
  }, [hasArrived, onArrived])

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
