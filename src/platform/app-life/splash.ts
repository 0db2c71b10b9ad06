import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** Call it before the first render: the splash screen then stays until `hideSplash`. */
export function keepSplash(): void {
  preventAutoHideAsync().catch(() => undefined)
}

export function hideSplash(): void {
  hideAsync().catch(() => undefined)
}
