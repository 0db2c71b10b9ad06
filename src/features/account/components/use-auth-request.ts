import { useState } from 'react'
import { showFailure } from '@/core/backend/show-failure'
import type { AuthData } from '@/features/account/state/records'
import { hideNotificationError } from '@/ui/dialogs/banner'

/** Gets an account for a form and shows a failure. `track` reports how far it came. */
export function useAuthRequest(track: (event: string) => void) {
  /** Stays true after a success, because the screen is left. */
  const [isPending, setIsPending] = useState(false)

  const getAccount = async (
    events: { start: string; success: string },
    request: () => Promise<AuthData>,
    enter: (account: AuthData) => void | Promise<void>,
  ) => {
    hideNotificationError()
    setIsPending(true)
    track(events.start)
    try {
      const account = await request()
      track(events.success)
      await enter(account)
    } catch (error) {
      showFailure(error)
      setIsPending(false)
    }
  }

  return { isPending, getAccount }
}
