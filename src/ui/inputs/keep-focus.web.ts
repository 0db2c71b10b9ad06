import type { View } from 'react-native'

const stay = (event: Event) => event.preventDefault()

/**
 * A press on what lies in this view leaves the cursor and the keyboard with the field, as `keyboardShouldPersistTaps`
 * does on phones. Browsers would move the focus to the pressed thing.
 */
export function keepFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('mousedown', stay)
}
