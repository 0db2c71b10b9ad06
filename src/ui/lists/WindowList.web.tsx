import {
  memo,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type ReactNode,
  type Ref,
} from 'react'
import {
  ScrollView,
  StyleSheet,
  View,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { whenIdle } from '@/platform/app-life/idle'
import { approach, holds, isSame, rangeAt } from './drawn-range'
import { useLatestCallback } from './use-latest-callback'
import { useViewableItems } from './use-viewable-items'

type Handle = {
  getScrollableNode: () => HTMLElement
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void
}
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>
type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'getItemLayout'> & {
  ref?: Ref<Handle>
  data: readonly Item[]
  getItemLayout: (data: null, index: number) => { length: number }
}

/**
 * A long list that draws only what is in sight and near it. All its items have the same length. The toolkit's own list
 * draws in one go what comes near; here that waits for the finger and for everything that is more urgent.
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

  const scroller = useRef<ScrollView>(null)
  const getNode = () => scroller.current?.getScrollableNode() as HTMLElement
  useImperativeHandle(ref, () => ({
    getScrollableNode: getNode,
    scrollToOffset: ({ offset, animated }) =>
      scroller.current?.scrollTo({ [horizontal ? 'x' : 'y']: offset, animated }),
  }))

  const [drawn, setDrawn] = useState({ first: start, last: start + initialNumToRender - 1 })
  const offset = useRef(start * size)
  const { paddingHorizontal = 0, paddingVertical = 0 } = StyleSheet.flatten(view.contentContainerStyle) ?? {}
  const pad = Number(horizontal ? paddingHorizontal : paddingVertical)
  const placeNow = () => {
    const node = getNode()
    return { offset: offset.current - pad, length: horizontal ? node.clientWidth : node.clientHeight, size, count }
  }

  const isWaiting = useRef(false)
  /** Draws more around what is in sight, little by little, while nothing else is to be done. */
  const drawAround = useLatestCallback(async () => {
    if (isWaiting.current) return
    isWaiting.current = true
    await whenIdle()
    isWaiting.current = false
    if (!scroller.current) return
    const place = placeNow()
    if (!place.length) return // a covered screen has no size
    const next = approach(drawn, rangeAt(place, (windowSize - 1) / 2), rangeAt(place), maxToRenderPerBatch)
    if (!isSame(next, drawn)) startTransition(() => setDrawn(next))
  })
  useEffect(() => void drawAround(), [drawAround, drawn, count])

  const look = useViewableItems({ data, keyExtractor, onViewableItemsChanged, viewabilityConfig, placeNow })
  const follow = useLatestCallback((event: ScrollEvent) => {
    const { x, y } = event.nativeEvent.contentOffset
    offset.current = horizontal ? x : y
    onScroll?.(event)
    const place = placeNow()
    const seen = rangeAt(place)
    if (place.length && !holds(drawn, seen)) setDrawn(seen)
    else void drawAround()
    look()
  })

  const first = Math.min(drawn.first, Math.max(0, count - 1))
  const last = Math.min(drawn.last, count - 1)
  const gap = (items: number) => (horizontal ? { width: items * size } : { height: items * size })
  return (
    <ScrollView {...(view as ComponentProps<typeof ScrollView>)} ref={scroller} onScroll={follow}>
      {ListHeaderComponent as ReactNode}
      <View style={gap(first)} />
      {data.slice(first, last + 1).map((item, i) => (
        <Cell
          key={keyExtractor ? keyExtractor(item, first + i) : first + i}
          {...{ item, extraData }}
          index={first + i}
          render={renderItem as never}
        />
      ))}
      <View style={gap(count - 1 - last)} />
    </ScrollView>
  )
}

type CellProps = { item: unknown; index: number; extraData: unknown; render: (of: object) => ReactNode }

/** While the list draws more items, those that are there stay as they are. */
const Cell = memo(({ item, index, render }: CellProps) => render({ item, index }))
Cell.displayName = 'Cell'
