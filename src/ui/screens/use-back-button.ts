import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Gives the phone's back button the same action as the screen's own. */
export function useBackButton(goBack: () => unknown, isNeeded = true) {
  const isActive = useIsScreenFocused() && isNeeded
  const press = useLatestCallback(() => {
    goBack()
    return true
  })
  useEffect(() => (isActive ? onBack(press) : undefined), [isActive, press])
}
