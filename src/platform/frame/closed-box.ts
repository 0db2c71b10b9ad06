import type { ViewStyle } from 'react-native'

/** A phone finds what lies below a finger without help. */
export const closedBox = (_reach: number): ViewStyle | undefined => undefined
