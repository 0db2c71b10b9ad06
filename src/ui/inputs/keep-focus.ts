import type { View } from 'react-native'

/** Only needed in browsers. */
export function keepFocus(_view: View | null) {}
