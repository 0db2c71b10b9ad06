import { reloadAppAsync } from 'expo'

/** Starts the scripts anew, as after closing and opening the app. */
export function reloadApp(): void {
  void reloadAppAsync()
}
