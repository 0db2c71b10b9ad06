import { AppState, type AppStateStatus } from 'react-native'

/** Tells at once whether the app is "active", "inactive" or in the "background", and then every change. */
export function watchAppState(tell: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', tell)
  tell(currentState())
  return () => subscription.remove()
}

const currentState = () => AppState.currentState ?? 'active'
export const isAppActive = () => currentState() === 'active'
