import type { GestureResponderEvent, View } from 'react-native'

/** Only needed in browsers. */
export function pressBySpace(_view: View | null) {}
export function pressByKeys(_view: View | null) {}

/** Whether a press came from a key or a screen reader, which cannot hold. */
export const isWithoutTouch = (event?: GestureResponderEvent) => !event
