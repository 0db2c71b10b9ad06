import { useCallback, useEffect, useRef, useState } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

type Point = { x?: number; y?: number; animated?: boolean }

/** The scroll position of the map. `roomBelow` is extra space that isn't part of the content. */
export function useJourneyList(onScrolled: (offset: number) => void, roomBelow: number) {
  const list = useRef<ScrollView>(null)
  const offset = useRef(0)
  const size = useRef({ content: 0, visible: 0, room: 0 })
  const [scrollValue] = useState(() => new Animated.Value(0))
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollValue } } }], {
      useNativeDriver: NATIVE_DRIVER,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y
        onScrolled(offset.current)
      },
    }),
  )
  useEffect(() => {
    size.current.room = roomBelow
  }, [roomBelow])
  const getScrollValueY = useCallback(() => offset.current, [])
  /** `isClamped`: doesn't scroll beyond the end of the content. */
  const scrollTo = useCallback(({ y = 0, animated = true }: Point, isClamped = false) => {
    const { content, visible, room } = size.current
    const end = Math.max(0, content - room - visible)
    list.current?.scrollTo({ x: 0, y: isClamped ? Math.min(y, end) : y, animated })
  }, [])

  const listProps = {
    ref: list,
    onScroll,
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => (size.current.visible = nativeEvent.layout.height),
    onContentSizeChange: (_: number, height: number) => (size.current.content = height),
  }
  return { scrollValue, listProps, getScrollValueY, scrollTo }
}
