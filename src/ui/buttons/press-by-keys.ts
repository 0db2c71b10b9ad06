import type { View } from 'react-native'

/** Only browsers need these, see there. */
export function pressBySpace(_view: View | null) {}
export function pressByKeys(_view: View | null) {}
