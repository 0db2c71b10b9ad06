/*
 * Adds mouse pulling, wheel scrolling and arrow keys to the strip's DOM node, and hands back one
 * function that undoes all three.
 */
import type { ScrollView } from 'react-native'
import { letMousePull } from '../mouse-pull'

const STEPS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 }

/**
 * Lets a horizontal list be scrolled by mouse, mouse wheel and arrow keys. Returns a function that removes the
 * listeners.
 */
export function addStripControls(strip: ScrollView | null) {
  const node = strip?.getScrollableNode() as HTMLElement | undefined
  if (!node) return

  const turn = (event: WheelEvent) => {
    // Sideways wheel movement is left to the browser, and so is any movement over a strip that
    // fits its width.
    if (event.deltaX || node.scrollWidth <= node.clientWidth) return
    event.preventDefault()
    node.scrollLeft += event.deltaY
  }
  const press = (event: KeyboardEvent) => {
    const step = STEPS[event.key]
    if (!step) return
    event.preventDefault()
    const tabs = [...node.querySelectorAll<HTMLElement>('[role=tab]')]
    // Past either end there is no tab and nothing happens.
    const next = tabs[tabs.indexOf(event.target as HTMLElement) + step]
    next?.focus()
    next?.click()
  }
  const endMousePull = letMousePull(node)
  // A passive listener could not call preventDefault, and the page would scroll along.
  node.addEventListener('wheel', turn, { passive: false })
  node.addEventListener('keydown', press)
  return () => {
    endMousePull()
    node.removeEventListener('wheel', turn)
    node.removeEventListener('keydown', press)
  }
}
