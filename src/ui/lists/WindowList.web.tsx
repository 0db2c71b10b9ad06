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
import { createPause } from './pause'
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

/** A list that has not moved for so many milliseconds is left to itself. */
const REST = 300
/** So long the page may do other things between two items. */
const BREATH = 50
const NO_HURRY = 10_000

/**
 * A long list that draws only what is in sight and near it. All its items have the same length. React Native Web's own
 * list draws in one go what comes near; here that waits for the finger and for everything that is more urgent.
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
      // A screen that was laid out only for this is covered again when the browser tells of it.
      if (node && !animated) follow({ x: node.scrollLeft, y: node.scrollTop })
    },
  }))

  const [drawn, setDrawn] = useState({ first: start, last: start + initialNumToRender - 1 })
  const offset = useRef(start * size)
  const { paddingHorizontal = 0, paddingVertical = 0 } = StyleSheet.flatten(view.contentContainerStyle) ?? {}
  const pad = Number(horizontal ? paddingHorizontal : paddingVertical)
  const length = useRef(0)
  /** Asked for while the page rests, or it would have to be laid out in the middle of a movement. */
  const measure = (node: HTMLElement) => {
    // A covered screen has none, and comes back as it was.
    length.current = (horizontal ? node.clientWidth : node.clientHeight) || length.current
  }
  const placeNow = () => ({ offset: offset.current - pad, length: length.current, size, count })

  /** Draws more around what is in sight, little by little, while the list rests and nothing else is to be done. */
  const drawAround = useLatestCallback(async () => {
    await whenIdle(NO_HURRY)
    if (!scroller.current) return
    measure(scroller.current)
    const place = placeNow()
    if (!place.length) return // has never been in sight
    // A row that is short or empty now may get more items, and those in sight must then come with the first one.
    const inSight = rangeAt({ ...place, count: Infinity })
    const wanted = join(rangeAt(place, (windowSize - 1) / 2), inSight)
    const next = approach(drawn, wanted, rangeAt(place), maxToRenderPerBatch)
    if (!isSame(next, drawn)) startTransition(() => setDrawn(next))
  })
  const [pause] = useState(() => createPause(drawAround))
  useEffect(() => {
    pause.wait(BREATH)
    return pause.stop
  }, [pause, drawn, count])

  const look = useViewableItems({ data, keyExtractor, onViewableItemsChanged, viewabilityConfig, placeNow })
  const follow = (contentOffset: Offset) => {
    offset.current = horizontal ? contentOffset.x : contentOffset.y
    if (!length.current && scroller.current) measure(scroller.current)
    onScroll?.({ nativeEvent: { contentOffset } } as NativeSyntheticEvent<NativeScrollEvent>)
    const place = placeNow()
    const [seen, near] = [rangeAt(place), rangeAt(place, 0.5)]
    if (!place.length) return
    if (!holds(drawn, seen)) setDrawn(join(drawn, seen))
    else if (!holds(drawn, near)) startTransition(() => setDrawn(join(drawn, near)))
    else pause.wait(REST)
    look()
  }

  const first = Math.min(drawn.first, Math.max(0, count - 1))
  const last = Math.min(drawn.last, count - 1)
  const gap = (items: number) => (horizontal ? { width: items * size } : { height: items * size })
  return (
    <Scroller {...view} ref={scroller} onMove={follow}>
      {/* In a box of its own, so that it begins where the items do and not before the room at the end. */}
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

/** While the list draws more items, those that are there stay as they are. */
const Cell = memo(({ item, index, render }: CellProps) => render({ item, index }))
Cell.displayName = 'Cell'
