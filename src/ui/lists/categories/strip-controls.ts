import type { ScrollView } from 'react-native'

/** Only needed in browsers. */
export const addStripControls = (_strip: ScrollView | null): (() => void) | undefined => undefined
