/**
 * Once the browser itself moves something with a finger, nobody else asks for its steps. Still it would tell of each,
 * and both the toolkit and React would look through all that lies below the finger for somebody who does.
 */
export function hideScrollingFinger() {
  let isTaken = false
  let isScrolling = false
  const listen = (type: string, listener: (event: Event) => void) =>
    addEventListener(type, listener, { capture: true, passive: true })
  listen('touchstart', () => (isTaken = isScrolling = false))
  // The browser takes the finger in any case. Where nothing scrolls, the app may pull a sheet down with it.
  listen('pointercancel', () => (isTaken = true))
  listen('scroll', () => (isScrolling = isTaken))
  listen('touchmove', event => isScrolling && event.stopImmediatePropagation())
}
