import type { View } from 'react-native'

/** Only needed in browsers. */
export function setInert(_view: View | null, _isOut: boolean) {}

export const keepKeyboardFocusOut = (_view: View | null) => () => {}
