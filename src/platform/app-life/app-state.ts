import { AppState, type AppStateStatus } from 'react-native'

/** Calls `tell` at once with the current state ("active", "inactive" or "background"), and then at every change. */
export function watchAppState(tell: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', tell)
  tell(currentState())
  return () => subscription.remove()
}

const currentState = () => AppState.currentState ?? 'active'
export const isAppActive = () => currentState() === 'active'
