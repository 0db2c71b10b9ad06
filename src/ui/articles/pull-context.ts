import { createContext } from 'react'
import type { NativeGesture } from 'react-native-gesture-handler'

type Pull = {
  /** A finger that moves down drags the page; otherwise it scrolls. */
  isAtTop: boolean
  scroll: NativeGesture
}

/** `GestureCloseWrapper` provides this to the scroll view inside it. */
export const PullContext = createContext<Pull | null>(null)
