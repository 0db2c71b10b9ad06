/*
 * Renders equally sized items in a WindowList and reports which one is nearest while the list
 * moves. Scroll events reach onScroll, which hands the offset to follow and then notifies motion;
 * tellRest and tellStart are given to motion as its callbacks. They share the place ref: offset
 * and nearest describe where the list is, target where it was last sent. scrollTo and step both
 * move the list through go, but mark the movement differently beforehand.
 */
import { useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { Animated, View, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { createMotion } from './motion'
import type { SnapListHandle, SnapListProps } from './snap-list-types'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useSnapping } from './use-snapping'
import { WindowList } from './WindowList'

type Props<Item> = SnapListProps<Item> & { ref?: Ref<SnapListHandle> }

/**
 * A list that always stops exactly at an item, whether it is moved by finger, mouse, mouse wheel, keyboard or
 * `scrollTo`.
 */
export function SnapList<Item>({
  ref,
  items,
  keyOf,
  renderItem,
  size,
  pad = 0,
  isVertical = false,
  oneByOne = false,
  startIndex = 0,
  scrollValue,
  onNearestChanged,
  onDragStarted,
  onRest,
  adjustable,
  style,
  ...passedOn
}: Props<Item>) {
  const list = useRef<FlatList>(null)
  // An empty list gives 0, because the lower bound is applied last: min(startIndex, -1) is -1, and
  // max(0, -1) is 0.
  const start = Math.max(0, Math.min(startIndex, items.length - 1))
  const place = useRef({ offset: start * size, nearest: start, target: start })

  const within = (index: number) => Math.max(0, Math.min(index, items.length - 1))
  const follow = useLatestCallback((offset: number) => {
    // With a size of 100, an offset of 260 is 2.6 items, so item 3 is nearest. The clamp keeps
    // overscroll from giving an index outside the list.
    const nearest = within(Math.round(offset / size))
    const hasChanged = nearest !== place.current.nearest
    place.current.offset = offset
    place.current.nearest = nearest
    if (hasChanged) onNearestChanged?.(nearest)
  })
  const tellRest = useLatestCallback((isByHand: boolean) => {
    // The list may rest somewhere other than the last target, for example after a drag. Since step
    // counts from target, it has to be brought back in line here.
    place.current.target = place.current.nearest
    onRest?.(place.current.nearest, isByHand)
  })
  const tellStart = useLatestCallback(() => onDragStarted?.())
  const [motion] = useState(() => createMotion(tellRest, tellStart))
  useEffect(() => motion.stop, [motion])

  const go = (index: number, isAnimated: boolean) => {
    place.current.target = within(index)
    const offset = place.current.target * size
    if (Math.abs(offset - place.current.offset) < 1) return false
    list.current?.scrollToOffset({ offset, animated: isAnimated && !isMotionReduced() })
    return true
  }
  const scrollTo = useLatestCallback((index: number, isAnimated: boolean = true) => {
    // When the list is already within 1 pixel of the target, go requests no scroll and returns
    // false; the mark set here is then taken back with startByHand.
    motion.startByCode()
    if (!go(index, isAnimated)) motion.startByHand()
  })
  const step = useLatestCallback((by: number) => {
    motion.startByHand()
    // Counted from target and not from nearest, so quick steps add up: two steps forward from item
    // 2 lead to 3 and then 4, even if the list has barely moved.
    go(place.current.target + by, true)
  })
  useImperativeHandle(ref, () => ({ scrollTo }), [scrollTo])

  const snapping = useSnapping({
    list,
    count: items.length,
    size,
    pad,
    isVertical,
    oneByOne,
    startIndex: start,
    adjustable,
    motion,
    follow,
    step,
  })

  const onScroll = useMemo(() => {
    const listener = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const offset = isVertical ? contentOffset.y : contentOffset.x
      // Browsers round the offset that was set, and repeat the last event at the end.
      if (Math.abs(offset - place.current.offset) < 1) return
      follow(offset)
      motion.moved()
    }
    if (!scrollValue) return listener
    return Animated.event([{ nativeEvent: { contentOffset: isVertical ? { y: scrollValue } : { x: scrollValue } } }], {
      useNativeDriver: NATIVE_DRIVER,
      listener,
    })
  }, [scrollValue, isVertical, follow, motion])

  const slotStyle = isVertical ? { height: size } : { width: size }
  // The order of the spreads matters: passedOn can replace the defaults above it, but snapping
  // wins over both. Both styles are merged last, so that neither is lost.
  return (
    <WindowList<Item>
      ref={list}
      data={items as never}
      horizontal={!isVertical}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => <View style={slotStyle}>{renderItem(item, index)}</View>}
      getItemLayout={(_, index) => ({ length: size, offset: index * size, index })}
      initialScrollIndex={start}
      contentContainerStyle={isVertical ? { paddingVertical: pad } : { paddingHorizontal: pad }}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      {...passedOn}
      {...snapping}
      style={[snapping.style, style]}
    />
  )
}
