const followers = new WeakMap<EventTarget, () => void>()
let isListening = false
let lastTold: EventTarget | null = null

/**
 * Tells of each step of a list that moves. React Native Web hears only of the first one under a finger, which ends a
 * press: at every other it would look through all that lies around the list for somebody who wants to take over.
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
