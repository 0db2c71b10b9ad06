import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/** What notch, status bar and home bar cover, as it was at the start. A browser tells nothing then, and covers nothing. */
export const INITIAL_INSETS = initialWindowMetrics?.insets ?? {
  top: StatusBar.currentHeight ?? 0,
  bottom: 0,
  left: 0,
  right: 0,
}
