import type { View } from 'react-native'

/** The toolkit takes the space bar for buttons only, while people expect it at a checkbox, a switch or a tab too. */
export function pressBySpace(view: View | null) {
  const element = view as unknown as HTMLElement | null
  if (!element) return
  element.onkeydown = event => {
    if (event.key !== ' ' || event.target !== element) return
    event.preventDefault() // it would scroll the page
    if (!event.repeat) element.click()
  }
}
