import type { View } from 'react-native'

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

/** React Native Web takes the space bar for buttons only. People expect it at a checkbox, a switch or a tab too. */
export const pressBySpace = clickOn([' '])
/** For a plain view that stands for a button: its click reaches whatever can be pressed around it. */
export const pressByKeys = clickOn([' ', 'Enter'])
