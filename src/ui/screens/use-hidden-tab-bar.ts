import { useEffect } from 'react'
import { setVisibleTabBar } from '@/core/navigation/slice'
import { useAppDispatch } from '@/core/store/hooks'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'

/** For screens that need the whole height: the tab bar is hidden while they are focused. */
export function useHiddenTabBar() {
  const dispatch = useAppDispatch()
  const isFocused = useIsScreenFocused()
  useEffect(() => {
    if (!isFocused) return
    dispatch(setVisibleTabBar(false))
    return () => void dispatch(setVisibleTabBar(true))
  }, [dispatch, isFocused])
}
