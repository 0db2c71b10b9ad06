import type { AppDispatch, AppState } from '@/app/store/state'

type Connection = {
  getState: () => AppState
  dispatch: AppDispatch
  showError: (text: string) => void
  /** The server no longer knows this device's session. */
  onSessionLost: () => void
}

let connection: Connection | undefined

/** `src/app/start` hands over what a request needs of the rest of the app. */
export function connectBackend(given: Connection) {
  connection = given
}

export function connected(): Connection {
  if (!connection) throw new Error('connectBackend has not run yet')
  return connection
}
