import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsSeen } from '@/ui/animations/use-is-seen'

/** For screens that only their own buttons leave: the system's back button does nothing. */
export function useNoWayBack() {
  const isSeen = useIsSeen()
  useEffect(() => (isSeen ? onBack(() => true) : undefined), [isSeen])
}
