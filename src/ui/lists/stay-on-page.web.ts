import { afterNextFrame } from '@/platform/app-life/after-next-frame'

/**
 * Pulled beyond its end, a horizontal list would have some browsers go back to the page before the app. So at an end
 * the finger may only pull the other way. The browser then looks at the styles of everything in the list anew, for which
 * there is no time while a finger moves it away: it may pull both ways again once the finger has gone.
 */
export function stayOnPage(node: HTMLElement) {
  let isHeld = false
  const update = () => {
    const isAtStart = node.scrollLeft < 1
    const isAtEnd = node.scrollLeft > node.scrollWidth - node.clientWidth - 1
    if (isHeld && !isAtStart && !isAtEnd) return
    const sideways = isAtStart && isAtEnd ? '' : isAtStart ? 'pan-right ' : isAtEnd ? 'pan-left ' : 'pan-x '
    const allowed = `${sideways}pan-y`
    if (node.style.touchAction !== allowed) node.style.touchAction = allowed
  }
  const hold = () => {
    isHeld = true
  }
  const release = () => {
    isHeld = false
    update()
  }
  node.style.touchAction ||= 'pan-y'
  // Right now the page would have to be laid out for it.
  afterNextFrame(update)
  node.addEventListener('scroll', update, { passive: true })
  node.addEventListener('touchstart', hold, { passive: true })
  node.addEventListener('touchend', release)
  node.addEventListener('touchcancel', release)
  return () => {
    node.removeEventListener('scroll', update)
    node.removeEventListener('touchstart', hold)
    node.removeEventListener('touchend', release)
    node.removeEventListener('touchcancel', release)
  }
}
