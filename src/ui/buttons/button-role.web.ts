import type { PressableProps, View } from 'react-native'

export const BUTTON_ROLE: Pick<PressableProps, 'role'> = {}

/**
 * With the property `role` React Native Web renders a <button>, which must not contain another one, as a card with a
 * bookmark does. So the attribute is set on the element.
 */
export function markAsButton(view: View | null) {
  ;(view as unknown as HTMLElement | null)?.setAttribute('role', 'button')
}
