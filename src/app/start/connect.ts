import '@/app/reactions'
import { createFirstSessionGuide } from '@/app/first-session/guide'
import { store } from '@/app/store/store'
import { connectBackend } from '@/core/backend/connection'
import { fetchApi } from '@/core/backend/fetch-api'
import { setAppTasks } from '@/core/store/app-tasks'
import { endSession } from '@/features/account/state/sign-out'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { startConnectionCheck } from '@/platform/network/connection'
import { showNotificationError } from '@/ui/dialogs/banner'
import { initAppData } from './initial-data'
import { resetAppState } from './reset-app-state'
import { restart } from './restart'

/** Hands functions of the app to the lower rooms, which may not import them. Runs before the first render. */
export function connectRooms() {
  const { dispatch, getState } = store
  setAppTasks({ initAppData, resetAppState, restart })
  setFirstSessionGuide(() => createFirstSessionGuide(store))
  connectBackend({
    dispatch,
    getState,
    showError: text => showNotificationError({ text }),
    onSessionLost: () => dispatch(endSession()),
  })
  // No ad blocker takes this path for a tracker's.
  startConnectionCheck(() =>
    fetchApi('profile').then(
      () => true,
      error => Boolean(error.status),
    ),
  )
}
