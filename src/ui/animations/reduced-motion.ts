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

/** The system's setting "Reduce motion". If it is on, use fades instead of movement, and no endless animations. */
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
