import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect } from 'react'
import { IS_WEB } from '@/platform/device/os'
import { useSwipeDown } from '@/ui/dialogs/use-swipe-down'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh, WINDOW } from '@/ui/theme/dimensions'

type Navigation = Pick<StackNavigationProp<Record<string, object | undefined>>, 'addListener' | 'goBack' | 'setOptions'>

/** When the list is scrolled, only swipes that start this close to the top of the screen close the sheet. */
const MODAL_HEIGHT = dh(220)

/** Closes the sheet by a swipe down. On phones the navigator does it; in browsers it has no gestures. */
export function useClosingBySwipe(navigation: Navigation, isReady: boolean) {
  const { pull, panHandlers } = useSwipeDown(IS_WEB && isReady, () => navigation.goBack())
  // The closing transition starts from the position to which the sheet was pulled.
  useEffect(() => navigation.addListener('blur', () => pull.stopAnimation()), [navigation, pull])
  const onScrolled = useLatestCallback((isScrolled: boolean) => {
    if (!IS_WEB) navigation.setOptions({ gestureResponseDistance: isScrolled ? MODAL_HEIGHT : WINDOW.height })
  })
  return { pull, panHandlers, onScrolled }
}
