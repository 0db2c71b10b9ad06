import type { GestureResponderEvent } from 'react-native'

/** On phones a list inside a sheet keeps its swipes by itself. */
export const isInsideScroller = (_event: GestureResponderEvent): boolean => false
