import { useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** A running shared-element transition. */
type Flight = {
  /** The route key of the screen that opens or closes. */
  screen: string
  content: ReactNode
  /** Called when the copies have been removed. */
  onEnd: () => void
}

let current: Flight | null = null
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function showFlight(flight: Flight | null) {
  const former = current
  current = flight
  former?.onEnd()
  listeners.forEach(listener => listener())
}

export function endFlight(screen: string) {
  if (current?.screen === screen) showFlight(null)
}

/** Renders the copies of shared elements above all screens during a transition. */
export function FlightLayer() {
  const flight = useSyncExternalStore(subscribe, () => current)
  if (!flight) return null
  return (
    <View style={styles.layer} aria-hidden>
      {flight.content}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
})
