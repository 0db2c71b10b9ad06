import type { PressableProps, View } from 'react-native'

export const BUTTON_ROLE: Pick<PressableProps, 'role'> = { role: 'button' }

/** Only browsers need it, see there. */
export function markAsButton(_view: View | null) {}
