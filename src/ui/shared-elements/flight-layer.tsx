import { useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

type Flight = {
  /** The key of the screen whose card comes or goes. */
  screen: string
  content: ReactNode
  /** The copies are gone. */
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

/** Lies above all screens and holds the copies of parts that travel from one to the other. */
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
