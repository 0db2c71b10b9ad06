import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'

type Props<Item> = {
  /** Null uses the list of texts with the key `commentsId`. */
  data: readonly Item[] | null
  commentsId?: string
  ItemComp: ComponentType<{ item: Item }>
  itemWidth?: number
  /** The first item follows the last one. */
  loop?: boolean
  dotColor?: string
  inactiveDotColor?: string
}

const PAUSE_MS = 6000

/** A carousel of cards that advances by itself. */
export function Comments<Item>({
  data,
  commentsId = '',
  ItemComp,
  itemWidth = dw(320),
  loop = false,
  dotColor = COLORS.BLUE_GREEN,
  inactiveDotColor = COLORS.LIGHT_PEACH_TWO,
}: Props<Item>) {
  const items = data ?? t<Item[]>(commentsId)
  const count = items.length
  // The items are repeated on both sides. When scrolling ends on a copy, the list jumps to its original.
  const places = loop ? [...items, ...items, ...items] : items
  const first = loop ? count : 0
  const list = useRef<SnapListHandle>(null)
  const [place, setPlace] = useState(first)

  const advance = useEffectEvent(() => {
    if (loop || place + 1 < count) list.current?.scrollTo(place + 1)
  })
  useEffect(() => {
    if (isMotionReduced()) return
    // Repeats, because a finger on the list may prevent a step.
    const timer = setInterval(() => advance(), PAUSE_MS)
    return () => clearInterval(timer)
  }, [place])

  const rest = (index: number) => {
    const original = first + (index % count)
    if (loop && original !== index) list.current?.scrollTo(original, false)
  }
  return (
    <View>
      <SnapList
        ref={list}
        items={places}
        keyOf={(_, index) => String(index)}
        size={itemWidth}
        pad={(WINDOW.width - itemWidth) / 2}
        startIndex={first}
        oneByOne
        initialNumToRender={places.length}
        onNearestChanged={setPlace}
        onRest={rest}
        renderItem={item => <ItemComp item={item} />}
      />
      <View style={styles.dots}>
        {items.map((_, i) => (
          <TouchableComponent
            key={i}
            aria-label={`${i + 1} / ${count}`}
            hitSlop={DOT_SLOP}
            onPress={() => list.current?.scrollTo(first + i)}
            style={[styles.dot, { backgroundColor: i === place % count ? dotColor : inactiveDotColor }]}
          />
        ))}
      </View>
    </View>
  )
}

const DOT_SLOP = { top: 15, bottom: 15, left: 1, right: 1 }

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: dw(3) },
  dot: { width: dw(8), height: dw(8), borderRadius: dw(4) },
})
