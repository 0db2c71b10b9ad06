import { useEffect } from 'react'
import { onBack } from '@/platform/app-life/back'
import { useIsSeen } from '@/ui/animations/use-is-seen'

/** Disables the system's back button, for screens that are left only by their own buttons. */
export function useNoWayBack() {
  const isSeen = useIsSeen()
  useEffect(() => (isSeen ? onBack(() => true) : undefined), [isSeen])
}
