import type { NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { IS_WEB } from '@/platform/device/os'
import { useSwipeDown } from '@/ui/dialogs/use-swipe-down'

type Navigation = Pick<NavigationProp<Record<string, object>>, 'addListener' | 'goBack'>

/** On phones the navigator lets a sheet be pulled down and away. In a browser it does not, so the sheet does it itself. */
export function usePullToClose(navigation: Navigation, isReady: boolean) {
  const { pull, panHandlers } = useSwipeDown(IS_WEB && isReady, () => navigation.goBack())
  // Let go, the sheet leaves from where it is.
  useEffect(() => navigation.addListener('blur', () => pull.stopAnimation()), [navigation, pull])
  return { pull, panHandlers }
}
