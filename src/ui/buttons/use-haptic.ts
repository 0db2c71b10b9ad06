import { useCallback } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { getIsVibrationOff } from '@/core/settings/slice'
import { vibrate, type HapticType } from './haptics'

/** A tick that the hand feels, unless the person has switched vibration off. */
export function useHaptic() {
  // Read at the moment of the press: no control needs to be drawn again when the setting changes.
  const store = useStore<AppState>()
  return useCallback(
    (type?: HapticType) => {
      if (!getIsVibrationOff(store.getState())) vibrate(type)
    },
    [store],
  )
}
