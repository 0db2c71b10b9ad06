import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, type ScrollView } from 'react-native'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { DELTA } from './layout'

type Point = { x?: number; y?: number; animated?: boolean }

/** The scroll position of the map. `roomBelow` is extra space that isn't part of the content. */
export function useJourneyList(onScrolledDown: () => void, roomBelow: number) {
  const list = useRef<ScrollView>(null)
  const offset = useRef(0)
  const size = useRef({ content: 0, visible: 0, room: 0 })
  const getEnd = useCallback(() => {
    const { content, room, visible } = size.current
    return Math.max(0, content - room - visible)
  }, [])
  const [scrollValue] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scrollValue, {
    onScroll({ nativeEvent }) {
      offset.current = nativeEvent.contentOffset.y
      // High screens can't scroll that far. The end may be reached but for a fraction.
      if (offset.current >= Math.min(DELTA, getEnd() - 1)) onScrolledDown()
    },
  })
  useEffect(() => {
    size.current.room = roomBelow
  }, [roomBelow])
  const getScrollValueY = useCallback(() => offset.current, [])
  /** `isClamped`: doesn't scroll beyond the end of the content. */
  const scrollTo = useCallback(
    ({ y = 0, animated = true }: Point, isClamped = false) =>
      list.current?.scrollTo({ x: 0, y: isClamped ? Math.min(y, getEnd()) : y, animated }),
    [getEnd],
  )

  const listProps = {
    ref: list,
    onScroll,
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => (size.current.visible = nativeEvent.layout.height),
    onContentSizeChange: (_: number, height: number) => (size.current.content = height),
  }
  return { scrollValue, listProps, getScrollValueY, scrollTo }
}
