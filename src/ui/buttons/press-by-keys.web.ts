import type { GestureResponderEvent, View } from 'react-native'

const clickOn = (keys: string[]) => (view: View | null) => {
  const element = view as unknown as HTMLElement | null
  if (!element) return
  element.onkeydown = event => {
    if (!keys.includes(event.key) || event.target !== element) return
    event.preventDefault() // the space bar would scroll the page
    event.stopPropagation()
    if (!event.repeat) element.click()
  }
}

/** React Native Web supports the space bar for buttons only. This adds it to checkboxes, switches and tabs. */
export const pressBySpace = clickOn([' '])
/** For a plain view that acts as a button: the click bubbles to the pressable parent. */
export const pressByKeys = clickOn([' ', 'Enter'])

/** Whether a press came from a key or a screen reader, which cannot hold. Its click has no count. */
export const isWithoutTouch = (event?: GestureResponderEvent) =>
  !(event?.nativeEvent as unknown as MouseEvent | undefined)?.detail
