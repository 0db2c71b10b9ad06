import { useState, type ComponentType } from 'react'
import { initialWindowMetrics, SafeAreaListener, type Metrics } from 'react-native-safe-area-context'
import { keepSplash } from '../app-life/splash'

let safeArea = initialWindowMetrics

/** The safe area at the start of the app. */
export const getSafeArea = () => safeArea

/**
 * Loads the app when the safe area is known, because styles are created with it. That is mostly at once, but the system
 * may start the scripts before it shows their window. Then the first view in that window tells the safe area.
 */
export function whenSafeAreaIsKnown(loadApp: () => ComponentType): ComponentType {
  if (safeArea) return loadApp()
  keepSplash()
  return function Start() {
    const [App, setApp] = useState<ComponentType | null>(null)
    const start = (metrics: Metrics) => {
      safeArea = metrics
      const Loaded = loadApp()
      setApp(() => Loaded)
    }
    return App ? <App /> : <SafeAreaListener onChange={start} />
  }
}
