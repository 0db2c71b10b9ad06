import type { View } from 'react-native'

const stay = (event: Event) => event.preventDefault()

/**
 * Keeps the focus in the text field when something in this view is pressed, as `keyboardShouldPersistTaps` does on
 * phones. Otherwise browsers would move the focus to the pressed element.
 */
export function keepFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('mousedown', stay)
}
