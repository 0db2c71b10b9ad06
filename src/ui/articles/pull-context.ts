import { createContext } from 'react'
import type { NativeGesture } from 'react-native-gesture-handler'

type Pull = {
  /** Where the page can be pulled down; elsewhere that finger scrolls. */
  isAtTop: boolean
  scroll: NativeGesture
}

/** What the scrolling part of a page must know so that the page can be pulled away. */
export const PullContext = createContext<Pull | null>(null)
