import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { ScrollView, StyleSheet, View, type LayoutRectangle } from 'react-native'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { dw } from '@/ui/theme/dimensions'
import { addStripControls } from './strip-controls'

type Target = {
  index: number
  /** Where in the strip the entry stands: 0 left, 0.5 in the middle. */
  viewPosition?: number
}

export type CategoriesHandle = { scrollToIndex: (target: Target) => void }

type Props<Category> = {
  ref?: Ref<CategoriesHandle>
  list: readonly Category[]
  renderItem: (entry: { item: Category }) => ReactNode
  keyExtractor: (category: Category, index: number) => string
  initialScrollIndex?: number
}

/** The names of the categories in one line that scrolls sideways. */
export function Categories<Category>({ ref, list, renderItem, keyExtractor, initialScrollIndex = 0 }: Props<Category>) {
  const scroller = useRef<ScrollView>(null)
  useEffect(() => addStripControls(scroller.current), [])
  const frames = useRef<(LayoutRectangle | undefined)[]>([])
  const width = useRef(0)
  // The names have no fixed width, so a request to scroll waits until they are laid out.
  const wanted = useRef<Target | null>({ index: initialScrollIndex })

  const show = (target: Target, animated: boolean) => {
    const frame = frames.current[target.index]
    wanted.current = frame && width.current ? null : target
    if (wanted.current || !frame) return
    const x = frame.x - (width.current - frame.width) * (target.viewPosition ?? 0)
    scroller.current?.scrollTo({ x: Math.max(0, x), animated })
  }
  const showWanted = () => {
    if (wanted.current) show(wanted.current, false)
  }
  useImperativeHandle(ref, () => ({ scrollToIndex: target => show(target, !isMotionReduced()) }))

  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent: { layout } }) => {
        width.current = layout.width
        showWanted()
      }}
      contentContainerStyle={styles.content}
    >
      {list.map((item, index) => (
        <View
          key={keyExtractor(item, index)}
          onLayout={({ nativeEvent: { layout } }) => {
            frames.current[index] = layout
            showWanted()
          }}
        >
          {renderItem({ item })}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    minWidth: '100%',
    paddingHorizontal: dw(10),
    paddingVertical: dw(10),
    // A mouse that pulls the strip would mark the names.
    userSelect: 'none',
  },
})
