import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
let isWatching = false
const listeners = new Set<() => void>()

function update(value: boolean) {
  isReduced = value
  listeners.forEach(listener => listener())
}

function watch() {
  if (isWatching) return
  isWatching = true
  AccessibilityInfo.isReduceMotionEnabled().then(update, () => undefined)
  AccessibilityInfo.addEventListener('reduceMotionChanged', update)
}

/** Whether the system asks for less motion. Then things fade instead of travelling, and nothing moves without end. */
export function isMotionReduced(): boolean {
  watch()
  return isReduced
}

export const useReducedMotion = () =>
  useSyncExternalStore(
    listener => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    isMotionReduced,
    isMotionReduced,
  )
