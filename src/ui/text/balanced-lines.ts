import type { TextStyle } from 'react-native'

/** Makes the lines of a text about equally long. Browsers only, where a view passes it on to the texts in it. */
export const BALANCED_LINES = { textWrap: 'balance' } as TextStyle
