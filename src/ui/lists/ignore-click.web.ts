/** Call it at the end of a drag: browsers send a click then, which would press the element under the mouse. */
export function ignoreNextClick(withinMs = 0) {
  const ignore = (event: MouseEvent) => {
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
