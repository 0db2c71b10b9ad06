const followers = new WeakMap<EventTarget, () => void>()
let isListening = false
let lastTold: EventTarget | null = null

/**
 * Calls `tell` at every scroll event of the list. Only the first event after a touch reaches React Native Web, which
 * needs it to end a press. For each event it would search all parents for a component that takes over the gesture.
 */
export function followScroll(list: HTMLElement, tell: () => void) {
  if (!isListening) listen()
  isListening = true
  followers.set(list, tell)
  return () => void followers.delete(list)
}

function listen() {
  const options = { capture: true, passive: true }
  addEventListener('pointerdown', () => (lastTold = null), options)
  addEventListener(
    'scroll',
    event => {
      const tell = event.target && followers.get(event.target)
      if (!tell) return
      if (event.target === lastTold) event.stopPropagation()
      lastTold = event.target
      tell()
    },
    options,
  )
}
