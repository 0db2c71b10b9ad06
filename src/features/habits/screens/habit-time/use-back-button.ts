import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsSeen } from '@/ui/animations/use-is-seen'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Gives the phone's back button the same action as the screen's own. */
export function useBackButton(goBack: () => void) {
  const isSeen = useIsSeen()
  const press = useLatestCallback(() => {
    goBack()
    return true
  })
  useEffect(() => (isSeen ? onBack(press) : undefined), [isSeen, press])
}
