import type { Motion } from './motion'
import { ignoreNextClick } from './ignore-click'

type Options = {
  /** Length of one item, for a list that stops on its items. */
  size?: number
  isVertical?: boolean
  oneByOne?: boolean
  motion?: Motion
}

/** A press that moves less than this is a click. */
const CLICK_SLOP = 4
/** A released list moves on by the distance that it would cover in this time. */
const GLIDE_MS = 180

/** Lets a list be dragged by mouse as by a finger. Returns a function that removes the listeners. */
export function letMousePull(node: HTMLElement, { size, isVertical, oneByOne, motion }: Options = {}) {
  const side = isVertical ? 'scrollTop' : 'scrollLeft'
  const at = (event: PointerEvent) => (isVertical ? event.clientY : event.clientX)
  let pull: { from: number; offset: number; isPulling: boolean; last: { at: number; time: number }[] } | undefined

  const down = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return
    pull = { from: at(event), offset: node[side], isPulling: false, last: [] }
  }

  const move = (event: PointerEvent) => {
    // The button was released outside the list.
    if (!event.buttons) pull = undefined
    if (!pull) return
    const way = at(event) - pull.from
    if (!pull.isPulling) {
      if (Math.abs(way) < CLICK_SLOP) return
      pull.isPulling = true
      node.setPointerCapture(event.pointerId)
      node.style.scrollSnapType = 'none'
      motion?.hold()
    }
    node[side] = pull.offset - way
    pull.last = [...pull.last.slice(-4), { at: at(event), time: event.timeStamp }]
  }

  const up = (event: PointerEvent) => {
    const ended = pull
    pull = undefined
    if (!ended?.isPulling) return
    ignoreNextClick()
    const recent = ended.last.filter(({ time }) => event.timeStamp - time < 100)
    const speed = recent.length ? (at(event) - recent[0].at) / Math.max(16, event.timeStamp - recent[0].time) : 0
    const end = node[side] - speed * GLIDE_MS
    if (!size) return glideTo(node, side, end)
    let index = Math.round(end / size)
    if (oneByOne) {
      const before = Math.round(ended.offset / size)
      index = Math.max(before - 1, Math.min(index, before + 1))
    }
    motion?.release()
    glideTo(node, side, index * size, isVertical ? 'y mandatory' : 'x mandatory')
  }

  node.addEventListener('pointerdown', down)
  node.addEventListener('pointermove', move)
  node.addEventListener('pointerup', up)
  node.addEventListener('pointercancel', up)
  return () => {
    node.removeEventListener('pointerdown', down)
    node.removeEventListener('pointermove', move)
    node.removeEventListener('pointerup', up)
    node.removeEventListener('pointercancel', up)
  }
}

/** Scroll snapping is switched on again at the end: during the movement the browser would jump to an item at once. */
function glideTo(node: HTMLElement, side: 'scrollTop' | 'scrollLeft', offset: number, snapType = '') {
  const end = () => {
    clearTimeout(timer)
    node.removeEventListener('scrollend', end)
    node.style.scrollSnapType = snapType
  }
  const timer = setTimeout(end, 600)
  node.addEventListener('scrollend', end)
  // React Native Web replaces the element's own `scrollTo`.
  const scrollTo: (options: ScrollToOptions) => void = Element.prototype.scrollTo
  scrollTo.call(node, { [side === 'scrollTop' ? 'top' : 'left']: offset, behavior: 'smooth' })
}
