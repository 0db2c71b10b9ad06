/**
 * A touch reports its events to the element where it began. If that is removed during the touch, nobody else learns
 * that the finger was lifted: React Native Web would believe it is still down and miss the next touch. This passes such
 * events on to what is left of the touched elements.
 */
export function passOnLostTouches() {
  const paths = new WeakMap<EventTarget, EventTarget[]>()
  const passOn = (event: TouchEvent) => {
    const path = paths.get(event.currentTarget!) ?? []
    if (isShown(path[0])) return
    // The event's own lists: Safari refuses arrays.
    path.find(isShown)?.dispatchEvent(new TouchEvent(event.type, event as unknown as TouchEventInit))
  }
  const watch = (event: TouchEvent) => {
    const target = event.target!
    if (!paths.has(target)) EVENTS.forEach(type => target.addEventListener(type, passOn as EventListener, PASSIVE))
    paths.set(target, event.composedPath())
  }
  addEventListener('touchstart', watch, { capture: true, ...PASSIVE })
}

const EVENTS = ['touchmove', 'touchend', 'touchcancel']
/** Otherwise the browser would wait for these listeners before it scrolls. */
const PASSIVE = { passive: true }
const isShown = (target?: EventTarget) => target instanceof Node && target.isConnected
