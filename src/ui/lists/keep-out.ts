import type { View } from 'react-native'

/** Only browsers need it, see there. */
export function keepOut(_view: View | null, _isOut: boolean) {}

export const keepKeysOut = (_view: View | null) => () => {}
