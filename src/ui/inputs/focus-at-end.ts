import type { TextInput } from 'react-native'

export const focusAtEnd = (field: TextInput | null) => field?.focus()
