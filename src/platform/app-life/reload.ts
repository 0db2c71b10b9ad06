import { reloadAppAsync } from 'expo'

/** Reloads the app's JavaScript, as if the app had been closed and opened. */
export function reloadApp(): void {
  void reloadAppAsync()
}
