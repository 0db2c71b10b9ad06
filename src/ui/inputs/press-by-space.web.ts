import type { View } from 'react-native'

/** The toolkit takes the space bar for buttons only, while people expect it at a checkbox. */
export function pressBySpace(view: View | null) {
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('keydown', event => {
    if (event.key !== ' ' || event.repeat) return
    event.preventDefault() // it would scroll the page
    element.click()
  })
}
