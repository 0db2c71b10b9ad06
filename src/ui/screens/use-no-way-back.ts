import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsScreenFocused } from '@/ui/animations/use-is-screen-focused'

/** Disables the system's back button, for screens that are left only by their own buttons. */
export function useNoWayBack() {
  const isFocused = useIsScreenFocused()
  useEffect(() => (isFocused ? onBack(() => true) : undefined), [isFocused])
}
