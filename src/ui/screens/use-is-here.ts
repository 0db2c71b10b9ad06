import { NavigationContext } from '@react-navigation/native'
import { useCallback, useContext, useEffect, useRef } from 'react'

/**
 * Returns a function that tells whether the person is still at this component: it is mounted and its screen is focused.
 * Whoever opens or closes a screen after waiting asks first, because another screen may be open by then.
 */
export function useIsHere() {
  // Undefined outside every screen.
  const navigation = useContext(NavigationContext)
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => void (isMounted.current = false)
  }, [])
  return useCallback(() => isMounted.current && (navigation?.isFocused() ?? true), [navigation])
}
