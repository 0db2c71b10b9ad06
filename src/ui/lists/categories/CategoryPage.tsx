/*
 * Places the list of one category in an absolutely positioned page and controls when it is drawn,
 * reachable and scrolled back. useRenderAhead decides from isNeeded whether the list exists yet. A
 * page that is not current is inert, hidden from screen readers and moved to its top, so that it
 * is ready to be opened again.
 */
import {
  memo,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  type ComponentProps,
  type ReactElement,
  type Ref,
} from 'react'
import { Animated, StyleSheet, type FlatList, type View } from 'react-native'
import { whileLaidOut } from '@/platform/frame/covered-screen'
import { setInert } from '../set-inert'
import { CategoryItemsList, type ItemsListProps } from './CategoryItemsList'
import { useRenderAhead } from './use-render-ahead'

export type CategoryPageHandle = { scrollToTop: () => void }

export type CategoryEntry<Item, Category> = {
  item: Item
  index: number
  category: Category
  /** All items of the category. */
  list: readonly Item[]
}

type Props<Item, Category> = Omit<ItemsListProps<Item>, 'ref' | 'renderItem' | 'contentContainerStyle'> & {
  ref?: Ref<CategoryPageHandle>
  category: Category
  renderItem: (entry: CategoryEntry<Item, Category>) => ReactElement | null
  /** It is visible, or about to be. */
  isNeeded: boolean
  /** False while the lists slide: then no scroll offset is reported. */
  isScrolling: boolean
  /**
   * Space kept free inside the list, as padding of its content, so items can still scroll through
   * it.
   */
  top: number
  bottom: number
  style: ComponentProps<typeof Animated.View>['style']
}

function CategoryPageView<Item, Category>(props: Props<Item, Category>) {
  const { ref, category, items, renderItem, isCurrent, isNeeded, isScrolling, top, bottom, style, ...rest } = props
  const isDrawn = useRenderAhead(isNeeded)
  const view = useRef<View>(null)
  const list = useRef<FlatList<Item>>(null)
  // Jumps without animation. If the list is not drawn yet, its ref is empty and nothing happens.
  const scrollToTop = useCallback(
    () => whileLaidOut(view.current, () => list.current?.scrollToOffset({ offset: 0, animated: false })),
    [],
  )
  useImperativeHandle(ref, () => ({ scrollToTop }), [scrollToTop])
  // A layout effect runs before the browser paints, so a page does not appear with the wrong state
  // first.
  useLayoutEffect(() => setInert(view.current, !isCurrent), [isCurrent])
  useEffect(() => {
    // When the category is opened again, its list starts at the top.
    if (!isCurrent) scrollToTop()
  }, [isCurrent, scrollToTop])

  // Each entry carries the whole list, so a new items array gives a new function and the rows are
  // drawn again.
  const draw = useCallback(
    ({ item, index }: { item: Item; index: number }) => renderItem({ item, index, category, list: items }),
    [renderItem, category, items],
  )
  const insets = useMemo(() => ({ paddingTop: top, paddingBottom: bottom }), [top, bottom])
  // The list is told it is current only while isScrolling holds too. During a slide it therefore
  // reports neither its offset nor its end, although the page itself is already current for screen
  // readers.
  return (
    <Animated.View ref={view} aria-hidden={!isCurrent} style={[styles.page, style]}>
      {isDrawn ? (
        <CategoryItemsList
          ref={list}
          items={items}
          renderItem={draw}
          isCurrent={isCurrent && isScrolling}
          contentContainerStyle={insets}
          {...rest}
        />
      ) : null}
    </Animated.View>
  )
}

/** The items of one category, as one of the pages that lie side by side. */
export const CategoryPage = memo(CategoryPageView) as typeof CategoryPageView

const styles = StyleSheet.create({ page: { position: 'absolute', top: 0, bottom: 0 } })
