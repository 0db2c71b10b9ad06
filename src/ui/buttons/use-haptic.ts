import { useCallback } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { getIsVibrationOff } from '@/core/settings/slice'
import { vibrate, type HapticType } from './haptics'

/** Haptic feedback, unless the person has switched vibration off. */
export function useHaptic() {
  // Reads the setting at the press, so that controls need not render again when it changes.
  const store = useStore<AppState>()
  return useCallback(
    (type?: HapticType) => {
      if (!getIsVibrationOff(store.getState())) vibrate(type)
    },
    [store],
  )
}
