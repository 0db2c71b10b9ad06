/** Call it when a pull ends: the click that a browser sends then would press what lies under the mouse. */
export function swallowClick(withinMs = 0) {
  const swallow = (event: Event) => {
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
