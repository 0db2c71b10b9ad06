import type { GestureResponderEvent } from 'react-native'

/** On phones a list inside a sheet handles its own swipes. */
export const isInsideScroller = (_event: GestureResponderEvent): boolean => false
