/*
 * Subscribes to a screen's blur and focus for as long as the effect lives. Blur stores the
 * function that lifts the block, and focus or the cleanup calls it.
 */
import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'
import { keepKeyboardFocusOut } from './set-inert'

export type Focused = { addListener: (event: 'blur' | 'focus', listener: () => void) => () => void }

/** Keeps the keyboard focus out of a screen while another one covers it. */
export function useNoKeysWhileCovered(view: RefObject<View | null>, navigation: Focused) {
  useEffect(() => {
    // Until the first blur there is nothing to lift, so an earlier focus event or unmount calls
    // this empty function.
    let release = () => {}
    const stopListening = [
      navigation.addListener('blur', () => {
        release = keepKeyboardFocusOut(view.current)
      }),
      navigation.addListener('focus', () => release()),
    ]
    return () => {
      release()
      stopListening.forEach(stop => stop())
    }
  }, [navigation, view])
}
