import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The safe area insets at the start of the app. */
export const SAFE_AREA = initialWindowMetrics
