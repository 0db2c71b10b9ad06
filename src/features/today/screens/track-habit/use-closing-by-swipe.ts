import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect } from 'react'
import { IS_WEB } from '@/platform/device/os'
import { useSwipeDown } from '@/ui/dialogs/use-swipe-down'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dh, WINDOW } from '@/ui/theme/dimensions'

type Navigation = Pick<StackNavigationProp<Record<string, object | undefined>>, 'addListener' | 'goBack' | 'setOptions'>

/** So far from the top of the screen a swipe down still closes the sheet when its list is scrolled. */
const MODAL_HEIGHT = dh(220)

/** On phones the navigator lets a sheet be pulled down and away. In a browser it does not, so the sheet does it itself. */
export function useClosingBySwipe(navigation: Navigation, isReady: boolean) {
  const { pull, panHandlers } = useSwipeDown(IS_WEB && isReady, () => navigation.goBack())
  // Let go, the sheet leaves from where it is.
  useEffect(() => navigation.addListener('blur', () => pull.stopAnimation()), [navigation, pull])
  const onScrolled = useLatestCallback((isScrolled: boolean) => {
    if (!IS_WEB) navigation.setOptions({ gestureResponseDistance: isScrolled ? MODAL_HEIGHT : WINDOW.height })
  })
  return { pull, panHandlers, onScrolled }
}
