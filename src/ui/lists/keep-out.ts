import type { View } from 'react-native'

/** Only needed in browsers. */
export function keepOut(_view: View | null, _isOut: boolean) {}

export const keepKeysOut = (_view: View | null) => () => {}
