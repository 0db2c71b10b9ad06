import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'

/** Disables the system's back button, for screens that are left only by their own buttons, or while they are busy. */
export function useNoWayBack(isNeeded = true) {
  const isActive = useIsScreenFocused() && isNeeded
  useEffect(() => (isActive ? onBack(() => true) : undefined), [isActive])
}
