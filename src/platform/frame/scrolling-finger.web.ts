/**
 * Once the browser itself moves something with a finger, nobody else asks for its steps. Still it would tell of each,
 * and both the toolkit and React would look through all that lies below the finger for somebody who does.
 */
export function hideScrollingFinger() {
  let isScrolling = false
  addEventListener('touchstart', () => (isScrolling = false), { capture: true, passive: true })
  addEventListener('pointercancel', () => (isScrolling = true), { capture: true })
  addEventListener('touchmove', event => isScrolling && event.stopImmediatePropagation(), {
    capture: true,
    passive: true,
  })
}
