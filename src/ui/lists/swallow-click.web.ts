type Filter = (event: MouseEvent) => boolean

/** Call it when a pull ends: the click that a browser sends then would press what lies under the mouse. */
export function swallowClick(withinMs = 0, isMeant: Filter = () => true) {
  const swallow = (event: MouseEvent) => {
    if (!isMeant(event)) return
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', swallow, true)
  setTimeout(() => removeEventListener('click', swallow, true), withinMs)
}

/** Call it while a finger presses something that is about to go: its click would press what lies below. */
export function swallowClickOfTouch() {
  // A finger's click comes a moment after it was lifted.
  addEventListener('pointerup', () => swallowClick(50), { once: true, capture: true })
}

const FINGER = 40

/**
 * Call the answer when a click has changed what lies under the finger: a second one at the same place was not meant for
 * that.
 */
export function watchSecondClicks() {
  let last: MouseEvent | undefined
  addEventListener('click', event => (last = event), true)
  return (withinMs: number) => {
    const first = last
    if (first) swallowClick(withinMs, ({ x, y }) => Math.hypot(x - first.x, y - first.y) < FINGER)
  }
}
