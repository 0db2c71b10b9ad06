import type { AppDispatch, AppState } from '@/app/store/state'

type Connection = {
  getState: () => AppState
  dispatch: AppDispatch
  showError: (text: string) => void
  /** The server no longer knows this device's session. */
  onSessionLost: () => void
}

let connection: Connection | undefined

/** Called by `src/app/start`, because this room may not import the store or show messages itself. */
export function connectBackend(given: Connection) {
  connection = given
}

export function connected(): Connection {
  if (!connection) throw new Error('connectBackend has not run yet')
  return connection
}
