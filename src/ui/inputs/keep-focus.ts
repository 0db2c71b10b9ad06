import type { View } from 'react-native'

/** Only browsers need it, see there. */
export function keepFocus(_view: View | null) {}
