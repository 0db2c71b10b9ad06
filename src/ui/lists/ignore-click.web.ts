type Filter = (event: MouseEvent) => boolean

/** Call it at the end of a drag: browsers send a click then, which would press the element under the mouse. */
export function ignoreNextClick(withinMs = 0, isMeant: Filter = () => true) {
  const ignore = (event: MouseEvent) => {
    if (!isMeant(event)) return
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', ignore, true)
  setTimeout(() => removeEventListener('click', ignore, true), withinMs)
}

/** Call it when a touch removes the pressed element: the click that follows would press the element below. */
export function ignoreClickOfTouch() {
  // The click follows a moment after the finger is lifted.
  addEventListener('pointerup', () => ignoreNextClick(50), { once: true, capture: true })
}

const FINGER = 40

/**
 * Returns a function to call when a click has opened a new screen: it ignores a second click at the same place, which
 * was meant for the old screen.
 */
export function watchSecondClicks() {
  let last: MouseEvent | undefined
  addEventListener('click', event => (last = event), true)
  return (withinMs: number) => {
    const first = last
    if (first) ignoreNextClick(withinMs, ({ x, y }) => Math.hypot(x - first.x, y - first.y) < FINGER)
  }
}
