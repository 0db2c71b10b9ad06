import { useSyncExternalStore } from 'react'

/** Whether Today is covered by another screen, open, or open without running animations. */
type Phase = 'covered' | 'open' | 'still'

let phase: Phase = 'covered'
const listeners = new Set<() => void>()
const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export function setTodayPhase(next: Phase) {
  if (next === phase) return
  phase = next
  listeners.forEach(listener => listener())
}

export const isTodayOpen = () => phase !== 'covered'

/*
 * Pass the other conditions as `isWanted` instead of combining them with the result: a component then doesn't re-render
 * at every change of the phase, only if its own result changes.
 */
export const useTodayIsOpen = (isWanted: boolean) =>
  useSyncExternalStore(subscribe, () => isWanted && phase !== 'covered')
/** For tips, because their targets must not move. */
export const useTodayIsStill = (isWanted: boolean) =>
  useSyncExternalStore(subscribe, () => isWanted && phase === 'still')
