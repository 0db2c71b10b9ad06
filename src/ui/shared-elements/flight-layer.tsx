import { useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { createSharedValue } from '@/core/store/shared-value'

/** A running shared-element transition. */
type Flight = {
  /** The route key of the screen that opens or closes. */
  screen: string
  content: ReactNode
  /** Called when the copies have been removed. */
  onEnd: () => void
}

const current = createSharedValue<Flight | null>(null)

export function showFlight(flight: Flight | null) {
  const former = current.get()
  current.set(flight)
  former?.onEnd()
}

export function endFlight(screen: string) {
  if (current.get()?.screen === screen) showFlight(null)
}

/** Renders the copies of shared elements above all screens during a transition. */
export function FlightLayer() {
  const flight = useSyncExternalStore(current.subscribe, current.get)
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
