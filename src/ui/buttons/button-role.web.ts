import type { PressableProps, View } from 'react-native'

export const BUTTON_ROLE: Pick<PressableProps, 'role'> = {}

/**
 * Given as a property, the role makes a <button> of the view, and no <button> may hold another:
 * a card with a bookmark on it would be refused.
 */
export function markAsButton(view: View | null) {
  ;(view as unknown as HTMLElement | null)?.setAttribute('role', 'button')
}
