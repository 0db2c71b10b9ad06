/** A quick second press is meant for the screen that is already closing, so it does nothing more. */
const QUICK_PRESS = 300

let handlers: (() => boolean)[] = []

/** Handlers are called from the newest to the oldest, until one returns true. */
export function onBack(handle: () => boolean): () => void {
  handlers = [handle, ...handlers]
  return () => {
    handlers = handlers.filter(other => other !== handle)
  }
}

/**
 * Makes the browser's back button and Escape go back within the app. `goBack` is called if no handler has returned
 * true. If it returns false, no screen is left to go back to, and the browser leaves the page.
 */
export function startBack(goBack: () => boolean): void {
  // The back button then removes this entry of the history instead of leaving the page.
  const guard = () => {
    if (history.state !== 'app') history.pushState('app', '')
  }
  let handledAt = -QUICK_PRESS
  const isHandled = () => {
    if (performance.now() - handledAt < QUICK_PRESS) return true
    if (!handlers.some(handle => handle()) && !goBack()) return false
    handledAt = performance.now()
    return true
  }
  addEventListener('popstate', () => (isHandled() ? guard() : history.back()))
  addEventListener('keyup', event => {
    if (event.key === 'Escape') isHandled() // an open dialog takes this key first
  })
  addEventListener('pointerup', guard, true) // browsers skip an entry made before the first touch
}
