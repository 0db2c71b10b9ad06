/*
 * Draws only a range of the items inside a Scroller and fills the rest of the length with empty
 * boxes, so that the scrollable length stays that of the full list. Movement arrives in follow,
 * which stores the offset in the range, reports it to the parent and then updates the rendered
 * items, the viewable items and the end check. The viewable items and the end check take their
 * position from the range's getPlace, so the offset has to be stored first.
 */
import { memo, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type FlatListProps, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { Scroller } from './Scroller'
import { useEndReached } from './use-end-reached'
import { useRenderedRange } from './use-rendered-range'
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

/**
 * A virtualized list whose items all have the same length. React Native Web's own list renders all items near the
 * visible ones at once; this one renders them in small batches.
 */
export function WindowList<Item>(props: Props<Item>) {
  const { ref, data, getItemLayout, keyExtractor, renderItem, ListHeaderComponent, onScroll, extraData, ...others } =
    props
  const { initialScrollIndex, initialNumToRender = 10, maxToRenderPerBatch = 10, windowSize = 21, ...rest } = others
  const { onViewableItemsChanged, viewabilityConfig, onEndReached, onEndReachedThreshold, ...view } = rest
  const horizontal = Boolean(view.horizontal)
  // Item 0 stands for all items. The layout function is called even for an empty list and gets
  // null as data, so it must not depend on either.
  const { length: size } = getItemLayout(null, 0)
  const count = data.length
  const { paddingHorizontal = 0, paddingVertical = 0 } = StyleSheet.flatten(view.contentContainerStyle) ?? {}

  const scroller = useRef<HTMLElement>(null)
  const range = useRenderedRange({
    scroller,
    horizontal,
    size,
    count,
    initialNumToRender,
    maxToRenderPerBatch,
    windowSize,
    padding: Number(horizontal ? paddingHorizontal : paddingVertical),
    start: initialScrollIndex ?? 0,
  })
  const updateViewableItems = useViewableItems({
    data,
    keyExtractor,
    onViewableItemsChanged,
    viewabilityConfig,
    placeNow: range.getPlace,
  })
  const tellEnd = useEndReached({ onEndReached, onEndReachedThreshold, count, placeNow: range.getPlace })
  const follow = (offset: number) => {
    range.setOffset(offset)
    const contentOffset = horizontal ? { x: offset, y: 0 } : { x: 0, y: offset }
    onScroll?.({ nativeEvent: { contentOffset } } as NativeSyntheticEvent<NativeScrollEvent>)
    // Without a length there is nothing to measure against, so rendering, viewable items and the
    // end check are skipped; the offset has been stored and reported by then.
    if (!range.getPlace().length) return
    range.renderVisible()
    updateViewableItems()
    tellEnd()
  }
  // There is no dependency list, so the handle is renewed with each render and its follow uses the
  // current props.
  useImperativeHandle(ref, () => ({
    getScrollableNode: () => scroller.current as HTMLElement,
    scrollToOffset({ offset, animated }) {
      const node = scroller.current
      // A jump reads the position back from the node, because the browser limits it: asking for
      // 5000 where 4400 is the maximum reports 4400.
      node?.scrollTo({ [horizontal ? 'left' : 'top']: offset, behavior: animated ? 'smooth' : 'instant' })
      // `whileLaidOut` may have shown a covered screen only for this call, and the scroll event would come too late.
      if (node && !animated) follow(horizontal ? node.scrollLeft : node.scrollTop)
    },
  }))

  // The range may still belong to a longer list, so both ends are clamped. With 100 items of 50
  // pixels and items 20 to 39 rendered, the boxes take 1000 and 3000 pixels, which with the 1000
  // of the items makes 5000. For an empty list last is -1, so the slice is empty and the box after
  // it has length 0.
  const first = Math.min(range.rendered.first, Math.max(0, count - 1))
  const last = Math.min(range.rendered.last, count - 1)
  const spaceOf = (items: number) => (horizontal ? { width: items * size } : { height: items * size })
  return (
    <Scroller {...view} ref={scroller} onMove={follow}>
      {/* The wrapper positions an absolute header at the first item. */}
      <View>{ListHeaderComponent as ReactNode}</View>
      {first > 0 && <View style={spaceOf(first)} />}
      {data.slice(first, last + 1).map((item, i) => (
        <Cell
          key={keyExtractor ? keyExtractor(item, first + i) : first + i}
          item={item}
          extraData={extraData}
          index={first + i}
          render={renderItem as never}
        />
      ))}
      <View style={spaceOf(count - 1 - last)} />
    </Scroller>
  )
}

/**
 * Cell never reads extraData; it is a prop so that a change of it gets past memo. A renderItem
 * with a new identity also renders the cells again.
 */
type CellProps = { item: unknown; index: number; extraData: unknown; render: (of: object) => ReactNode }

/** Memoized, so that existing items do not render again when more are added. */
const Cell = memo(({ item, index, render }: CellProps) => render({ item, index }))
Cell.displayName = 'Cell'
