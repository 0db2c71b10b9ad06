import { useSyncExternalStore } from 'react'

/** How far Today has come: another screen lies over it, it is the open one, or it stands still as well. */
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
 * Ask with all other conditions: `useTodayIsStill(isWanted)`. Whenever a sheet comes or goes, only those parts of Today are
 * drawn again for which the answer changes, and mostly that is none.
 */
export const useTodayIsOpen = (isWanted: boolean) =>
  useSyncExternalStore(subscribe, () => isWanted && phase !== 'covered')
/** Tips point at places that must not move. */
export const useTodayIsStill = (isWanted: boolean) =>
  useSyncExternalStore(subscribe, () => isWanted && phase === 'still')
