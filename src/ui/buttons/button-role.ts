import type { PressableProps, View } from 'react-native'

export const BUTTON_ROLE: Pick<PressableProps, 'role'> = { role: 'button' }

/** Only needed in browsers. */
export function markAsButton(_view: View | null) {}
