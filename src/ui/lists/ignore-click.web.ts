/** Call it at the end of a drag: browsers send a click then, which would press the element under the mouse. */
export function ignoreNextClick(withinMs = 0) {
  const ignore = (event: MouseEvent) => {
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', ignore, true)
  setTimeout(() => removeEventListener('click', ignore, true), withinMs)
}

/**
 * Call it when a drag begins. Chromium takes a quick one for scrolling that goes on after it, and the next press would
 * only stop that.
 */
export function preventFling() {
  const drag = new AbortController()
  const { signal } = drag
  addEventListener('touchmove', event => event.cancelable && event.preventDefault(), { passive: false, signal })
  // Not "touchend", which a mouse never sends: the next finger could not scroll then.
  for (const type of ['pointerup', 'pointercancel'])
    addEventListener(type, () => drag.abort(), { capture: true, signal })
}

/** Call it when a touch removes the pressed element: the click that follows would press the element below. */
export function ignoreClickOfTouch() {
  // The click follows a moment after the finger is lifted.
  addEventListener('pointerup', () => ignoreNextClick(50), { once: true, capture: true })
}
