import {
  memo,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import { StyleSheet, View, type FlatListProps, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { whenIdle } from '@/platform/app-life/idle'
import { approach, holds, isSame, join, rangeAt } from './drawn-range'
import { createDebounce } from './debounce'
import { Scroller, type Offset } from './Scroller'
import { useLatestCallback } from './use-latest-callback'
import { useViewableItems } from './use-viewable-items'

type Handle = {
  getScrollableNode: () => HTMLElement
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void
}
type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'getItemLayout'> & {
  ref?: Ref<Handle>
  data: readonly Item[]
  getItemLayout: (data: null, index: number) => { length: number }
}

/** Milliseconds without movement after which a list counts as resting. */
const REST = 300
/** Pause between two batches of items that are rendered ahead. */
const BATCH_PAUSE = 50
const LONGEST_WAIT = 10_000

/**
 * A virtualized list whose items all have the same length. React Native Web's own list renders all items near the
 * visible ones at once. This one renders them in small batches while the list rests and the browser is idle.
 */
export function WindowList<Item>(props: Props<Item>) {
  const { ref, data, getItemLayout, keyExtractor, renderItem, ListHeaderComponent, onScroll, extraData, ...others } =
    props
  const { initialScrollIndex, initialNumToRender = 10, maxToRenderPerBatch = 10, windowSize = 21, ...rest } = others
  const { onViewableItemsChanged, viewabilityConfig, ...view } = rest
  const { horizontal } = view
  const start = initialScrollIndex ?? 0
  const { length: size } = getItemLayout(null, 0)
  const count = data.length

  const scroller = useRef<HTMLElement>(null)
  useImperativeHandle(ref, () => ({
    getScrollableNode: () => scroller.current as HTMLElement,
    scrollToOffset({ offset, animated }) {
      const node = scroller.current
      node?.scrollTo({ [horizontal ? 'left' : 'top']: offset, behavior: animated ? 'smooth' : 'instant' })
      // `whileLaidOut` may have shown a covered screen only for this call, and the scroll event would come too late.
      if (node && !animated) follow({ x: node.scrollLeft, y: node.scrollTop })
    },
  }))

  const [drawn, setDrawn] = useState({ first: start, last: start + initialNumToRender - 1 })
  const offset = useRef(start * size)
  const { paddingHorizontal = 0, paddingVertical = 0 } = StyleSheet.flatten(view.contentContainerStyle) ?? {}
  const pad = Number(horizontal ? paddingHorizontal : paddingVertical)
  const length = useRef(0)
  /** Called while the list rests, because reading the size can force a layout. */
  const measure = (node: HTMLElement) => {
    // A list on a covered screen has no size; the last one stays valid.
    length.current = (horizontal ? node.clientWidth : node.clientHeight) || length.current
  }
  const placeNow = () => ({ offset: offset.current - pad, length: length.current, size, count })

  /** Renders the next batch of items near the visible ones when the browser is idle. */
  const renderAhead = useLatestCallback(async () => {
    await whenIdle(LONGEST_WAIT)
    if (!scroller.current) return
    measure(scroller.current)
    const place = placeNow()
    if (!place.length) return // has never been visible
    // `count` is ignored, so that items that are added later in the visible part are rendered at once.
    const inSight = rangeAt({ ...place, count: Infinity })
    const wanted = join(rangeAt(place, (windowSize - 1) / 2), inSight)
    const next = approach(drawn, wanted, rangeAt(place), maxToRenderPerBatch)
    if (!isSame(next, drawn)) startTransition(() => setDrawn(next))
  })
  const [debounce] = useState(() => createDebounce(renderAhead))
  useEffect(() => {
    debounce.wait(BATCH_PAUSE)
    return debounce.stop
  }, [debounce, drawn, count])

  const updateViewableItems = useViewableItems({
    data,
    keyExtractor,
    onViewableItemsChanged,
    viewabilityConfig,
    placeNow,
  })
  const follow = (contentOffset: Offset) => {
    offset.current = horizontal ? contentOffset.x : contentOffset.y
    if (!length.current && scroller.current) measure(scroller.current)
    onScroll?.({ nativeEvent: { contentOffset } } as NativeSyntheticEvent<NativeScrollEvent>)
    const place = placeNow()
    const [seen, near] = [rangeAt(place), rangeAt(place, 0.5)]
    if (!place.length) return
    if (!holds(drawn, seen)) setDrawn(join(drawn, seen))
    else if (!holds(drawn, near)) startTransition(() => setDrawn(join(drawn, near)))
    else debounce.wait(REST)
    updateViewableItems()
  }

  const first = Math.min(drawn.first, Math.max(0, count - 1))
  const last = Math.min(drawn.last, count - 1)
  const gap = (items: number) => (horizontal ? { width: items * size } : { height: items * size })
  return (
    <Scroller {...view} ref={scroller} onMove={follow}>
      {/* The wrapper positions an absolute header at the first item. */}
      <View>{ListHeaderComponent as ReactNode}</View>
      {first > 0 && <View style={gap(first)} />}
      {data.slice(first, last + 1).map((item, i) => (
        <Cell
          key={keyExtractor ? keyExtractor(item, first + i) : first + i}
          {...{ item, extraData }}
          index={first + i}
          render={renderItem as never}
        />
      ))}
      <View style={gap(count - 1 - last)} />
    </Scroller>
  )
}

type CellProps = { item: unknown; index: number; extraData: unknown; render: (of: object) => ReactNode }

/** Memoized, so that existing items do not render again when more are added. */
const Cell = memo(({ item, index, render }: CellProps) => render({ item, index }))
Cell.displayName = 'Cell'
