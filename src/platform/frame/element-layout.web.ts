import { useLayoutEffect, type RefObject } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type OnLayout = (event: LayoutChangeEvent) => void
type Change = { element: HTMLElement; event: LayoutChangeEvent }

const listeners = new WeakMap<Element, OnLayout>()
let observer: ResizeObserver | undefined

/**
 * The bundler takes this for the toolkit's own hook. That one measures each view after the one before has been told its
 * size, and whatever follows from that has the whole page laid out once more.
 */
export default function useElementLayout(ref: RefObject<HTMLElement | null>, onLayout?: OnLayout | null) {
  const isWanted = Boolean(onLayout)
  useLayoutEffect(() => {
    if (ref.current && onLayout) listeners.set(ref.current, onLayout)
  }, [ref, onLayout])
  useLayoutEffect(() => {
    const element = ref.current
    if (!element || !isWanted) return
    observer ??= new ResizeObserver(tell)
    observer.observe(element)
    return () => {
      observer?.unobserve(element)
      listeners.delete(element)
    }
  }, [ref, isWanted])
}

function tell(entries: { target: Element }[]) {
  const changes = entries.map(({ target }) => measure(target as HTMLElement))
  // Not at once: a view that grows for it would have the browser complain of a loop.
  setTimeout(() => {
    for (const { element, event } of changes) if (element.isConnected) listeners.get(element)?.(event)
  })
}

function measure(element: HTMLElement): Change {
  const { left, top } = placeOf(element)
  const parent = placeOf(element.parentElement)
  const { offsetWidth: width, offsetHeight: height } = element
  const layout = { x: left - parent.left, y: top - parent.top, width, height, left, top }
  return { element, event: { nativeEvent: { layout, target: element }, timeStamp: Date.now() } as never }
}

/** In the page, whatever turns or stretches it there. */
function placeOf(element: HTMLElement | null) {
  let left = -window.scrollX
  let top = -window.scrollY
  for (let at = element; at; at = at.offsetParent as HTMLElement | null) {
    const isItself = at === element
    left += at.offsetLeft + (isItself ? 0 : at.clientLeft - at.scrollLeft)
    top += at.offsetTop + (isItself ? 0 : at.clientTop - at.scrollTop)
  }
  return { left, top }
}
