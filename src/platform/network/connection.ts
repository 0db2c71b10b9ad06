import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'

/** Tells at once whether the phone is connected, and then every change. Without an answer it counts as connected. */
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

/** Of use in a browser only: a phone knows its connection without asking the back end. */
export function reportAnswer(_isAnswered: boolean): void {}

export function startConnectionCheck(_sendRequest: () => Promise<unknown>): void {}
