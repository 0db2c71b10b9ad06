import { useLayoutEffect, type RefObject } from 'react'
import type { TextInput } from 'react-native'

/** Missing in Safari before 26.2. */
const HAS_FIELD_SIZING = typeof CSS !== 'undefined' && CSS.supports('field-sizing', 'content')

/** Lets a field of several lines grow with its text where the browser does not know `fieldSizing`. */
export function useGrowingField(field: RefObject<TextInput | null>, text: string) {
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLElement | null
    if (HAS_FIELD_SIZING || element?.tagName !== 'TEXTAREA') return
    element.style.height = '0'
    element.style.height = `${element.scrollHeight + element.offsetHeight - element.clientHeight}px`
  }, [field, text])
}
