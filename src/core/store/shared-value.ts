/**
 * A value that several parts of the screen share but that does not belong into the store, because it only tells what is
 * visible at this moment. Components read it with React's `useSyncExternalStore(shared.subscribe, shared.get)`.
 */
export function createSharedValue<Value>(initial: Value) {
  let value = initial
  const listeners = new Set<() => void>()
  return {
    get: () => value,
    set(next: Value) {
      value = next
      listeners.forEach(listener => listener())
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
