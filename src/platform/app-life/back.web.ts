let handlers: (() => boolean)[] = []

/** The handler added last is asked first; true means handled. */
export function onBack(handle: () => boolean): () => void {
  handlers = [handle, ...handlers]
  return () => {
    handlers = handlers.filter(other => other !== handle)
  }
}

/**
 * Lets the browser's back button and Escape lead through the app. `goBack` is asked when no handler wants the press;
 * when it answers false there is nothing left to go back to, and the browser leaves the page.
 */
export function startBack(goBack: () => boolean): void {
  const isHandled = () => handlers.some(handle => handle()) || goBack()
  // The button takes away this entry of the history instead of the page.
  const guard = () => {
    if (history.state !== 'app') history.pushState('app', '')
  }
  addEventListener('popstate', () => (isHandled() ? guard() : history.back()))
  addEventListener('keyup', event => {
    if (event.key === 'Escape') isHandled() // an open dialog takes this key first
  })
  addEventListener('pointerup', guard, true) // browsers skip an entry made before the first touch
}
