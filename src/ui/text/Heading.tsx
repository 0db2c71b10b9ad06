import { cloneElement, createContext, useContext, useEffect, useId, useRef, type ReactElement, type Ref } from 'react'
import type { Text } from 'react-native'

export type HeadingView = Text

/** Receives each heading of a screen or dialog. It may return a function that is called when the heading goes. */
export const HeadingContext = createContext<((heading: HeadingView) => void | (() => void)) | undefined>(undefined)

/** Tells the screen or dialog around it that this text is its heading. */
export function Heading({ children: text }: { children: ReactElement<{ ref?: Ref<Text>; id?: string }> }) {
  const view = useRef<Text>(null)
  const register = useContext(HeadingContext)
  useEffect(() => register?.(view.current!), [register])
  return cloneElement(text, { ref: view, id: useId() })
}
