/**
 * Pulled beyond its end, a horizontal list would have some browsers go back to the page before the app. So at an end
 * the finger may only pull the other way. `length`: how far the list can be scrolled.
 */
export function stayOnPage(node: HTMLElement, length: number) {
  let allowed = ''
  const update = () => {
    const isAtStart = node.scrollLeft < 1
    const isAtEnd = node.scrollLeft > length - 1
    const sideways = isAtStart && isAtEnd ? '' : isAtStart ? 'pan-right' : isAtEnd ? 'pan-left' : 'pan-x'
    if (sideways === allowed) return
    allowed = sideways
    node.style.touchAction = `${sideways} pan-y`
  }
  node.style.touchAction = 'pan-y'
  update()
  node.addEventListener('scroll', update, { passive: true })
  return () => node.removeEventListener('scroll', update)
}
