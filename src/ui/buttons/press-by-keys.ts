import type { View } from 'react-native'

/** Only needed in browsers. */
export function pressBySpace(_view: View | null) {}
export function pressByKeys(_view: View | null) {}
