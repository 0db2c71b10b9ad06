/*
 * Ties the keyboard block of a screen to its navigation events: blur puts it up, and focus or the
 * end of the effect takes it down through the `release` they share.
 */
import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'
import { keepKeysOut } from './keep-out'

export type Focused = { addListener: (event: 'blur' | 'focus', listener: () => void) => () => void }

/** Keeps the keyboard focus out of a screen while another one covers it. */
export function useKeptOutWhileCovered(view: RefObject<View | null>, navigation: Focused) {
  useEffect(() => {
    let release = () => {}
    const stopListening = [
      navigation.addListener('blur', () => {
        // A second blur without a focus between them would otherwise overwrite the first
        // `release`, which could then no longer be called.
        release()
        release = keepKeysOut(view.current)
      }),
      navigation.addListener('focus', () => release()),
    ]
    return () => {
      release()
      stopListening.forEach(stop => stop())
    }
  }, [navigation, view])
}
