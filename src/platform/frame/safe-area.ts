import { initialWindowMetrics } from 'react-native-safe-area-context'

/** What the system keeps free around the app, as it is at the start. */
export const readSafeArea = () => initialWindowMetrics
