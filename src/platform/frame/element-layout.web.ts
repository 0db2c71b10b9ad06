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
  const parent = element.parentElement as HTMLElement
  const { offsetWidth: width, offsetHeight: height } = element
  const isPlacedIn = element.offsetParent === parent
  const x = element.offsetLeft + (isPlacedIn ? parent.clientLeft - parent.scrollLeft : -parent.offsetLeft)
  const y = element.offsetTop + (isPlacedIn ? parent.clientTop - parent.scrollTop : -parent.offsetTop)
  return { element, event: { nativeEvent: { layout: { x, y, width, height }, target: element } } as never }
}
