import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'
import { keepKeysOut } from './keep-out'

export type Focused = { addListener: (event: 'blur' | 'focus', listener: () => void) => () => void }

/** For a screen that may stay drawn below another one: keys must not lead into it. */
export function useKeptOutWhileCovered(view: RefObject<View | null>, navigation: Focused) {
  useEffect(() => {
    let release = () => {}
    const stopListening = [
      navigation.addListener('blur', () => {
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
