import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'

/** Calls `tell` at once with whether the phone is connected, and then at every change. Unknown counts as connected. */
export function watchConnection(tell: (isConnected: boolean) => void): () => void {
  let isConnected: boolean | null = null
  let isWatched = true
  const report = (state: NetworkState) => {
    const next = state.isConnected !== false
    if (isWatched && next !== isConnected) tell((isConnected = next))
  }
  const subscription = addNetworkStateListener(report)
  getNetworkStateAsync().then(
    state => isConnected === null && report(state),
    () => report({}),
  )
  return () => {
    isWatched = false
    subscription.remove()
  }
}

/** These two are needed in browsers only: phones report their connection. */
export async function checkConnection(): Promise<void> {}

export function startConnectionCheck(_sendRequest: () => Promise<boolean>): void {}
