import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** On phones a field grows with its text by itself. */
export function useGrowingField(_field: RefObject<TextInput | null>, _text: string) {}
