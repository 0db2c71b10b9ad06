import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'
import { createSharedValue } from '@/core/store/shared-value'

const setting = createSharedValue(false)
let isWatching = false

function watch() {
  if (isWatching) return
  isWatching = true
  AccessibilityInfo.isReduceMotionEnabled().then(setting.set, () => undefined)
  AccessibilityInfo.addEventListener('reduceMotionChanged', setting.set)
}

/** The system's setting "Reduce motion". If it is on, use fades instead of movement, and no endless animations. */
export function isMotionReduced(): boolean {
  watch()
  return setting.get()
}

export const useReducedMotion = () => useSyncExternalStore(setting.subscribe, isMotionReduced)
