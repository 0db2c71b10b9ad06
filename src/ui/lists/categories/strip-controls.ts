import type { ScrollView } from 'react-native'

/** Only browsers need it, see there. */
export const addStripControls = (_strip: ScrollView | null): (() => void) | undefined => undefined
