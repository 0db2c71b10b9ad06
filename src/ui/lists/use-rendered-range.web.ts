import { startTransition, useEffect, useRef, useState, type RefObject } from 'react'
import { whenIdle } from '@/platform/app-life/idle'
import { createDebounce } from '@/ui/hooks/debounce'
import { approach, holds, isSame, join, rangeAt, type Place } from './drawn-range'
import { whenShown } from './Scroller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Milliseconds without movement after which a list counts as resting. */
const REST = 300
/** Pause between two batches of items that are rendered ahead. */
const BATCH_PAUSE = 50
const LONGEST_WAIT = 10_000

type Options = {
  scroller: RefObject<HTMLElement | null>
  horizontal: boolean
  /** Length of an item. */
  size: number
  count: number
  /** Space before the first item. */
  padding: number
  /** The item at which the list starts. */
  start: number
  initialNumToRender: number
  maxToRenderPerBatch: number
  /** How many lengths of the list are rendered while it rests, with the visible one in the middle. */
  windowSize: number
}

/**
 * Which items of a list are rendered: the visible ones at once, those around them in small batches while the list rests
 * and the browser is idle.
 */
export function useRenderedRange(options: Options) {
  const { scroller, horizontal, size, count, padding, start } = options
  const { initialNumToRender, maxToRenderPerBatch, windowSize } = options
  const [rendered, setRendered] = useState({ first: start, last: start + initialNumToRender - 1 })
  const offset = useRef(start * size)
  const length = useRef(0)

  /** Called while the list rests, because reading the size can force a layout. */
  const measure = (node: HTMLElement) => {
    // A list on a covered screen has no size; the last one stays valid.
    length.current = (horizontal ? node.clientWidth : node.clientHeight) || length.current
  }
  const getPlace = (): Place => ({ offset: offset.current - padding, length: length.current, size, count })

  const renderAhead = useLatestCallback(async () => {
    await whenIdle(LONGEST_WAIT)
    if (!scroller.current) return
    measure(scroller.current)
    const place = getPlace()
    // Covered before it was first measured.
    if (!place.length) return void whenShown(scroller.current, () => debounce.wait(BATCH_PAUSE))
    // `count` is ignored, so that items that are added later in the visible part are rendered at once.
    const visible = rangeAt({ ...place, count: Infinity })
    const wanted = join(rangeAt(place, (windowSize - 1) / 2), visible)
    const next = approach(rendered, wanted, rangeAt(place), maxToRenderPerBatch)
    if (!isSame(next, rendered)) startTransition(() => setRendered(next))
  })
  const [debounce] = useState(() => createDebounce(renderAhead))
  useEffect(() => {
    debounce.wait(BATCH_PAUSE)
    return debounce.stop
  }, [debounce, rendered, count])

  return {
    rendered,
    getPlace,
    setOffset(to: number) {
      offset.current = to
      if (!length.current && scroller.current) measure(scroller.current)
    },
    /** Call it after the list has moved. */
    renderVisible() {
      const place = getPlace()
      const [visible, near] = [rangeAt(place), rangeAt(place, 0.5)]
      if (!holds(rendered, visible)) setRendered(join(rendered, visible))
      else if (!holds(rendered, near)) startTransition(() => setRendered(join(rendered, near)))
      else debounce.wait(REST)
    },
  }
}
