import type { View } from 'react-native'

/** Only browsers need it, see there. */
export function pressBySpace(_view: View | null) {}
