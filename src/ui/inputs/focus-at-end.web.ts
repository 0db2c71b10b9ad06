import type { TextInput } from 'react-native'

/** Browsers put the cursor before the first line, unless somebody has placed it already. */
export function focusAtEnd(field: TextInput | null) {
  const element = field as unknown as HTMLTextAreaElement | null
  // Null in fields for e-mail addresses, which cannot be told where their cursor stands.
  if (element?.selectionEnd === 0) element.setSelectionRange(element.value.length, element.value.length)
  element?.focus()
}
