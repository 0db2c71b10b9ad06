import { memo, type ReactElement, type Ref } from 'react'
import { Animated, FlatList, StyleSheet, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { WINDOW } from '@/ui/theme/dimensions'
import { LoadingList, type LoadingState } from '../LoadingList'

/** What `CategoriesList` passes on to its lists. */
export type PassedOn<Item> = Pick<
  FlatListProps<Item>,
  'viewabilityConfig' | 'onViewableItemsChanged' | 'ListEmptyComponent' | 'initialNumToRender'
>

export type ItemsListProps<Item> = PassedOn<Item> & {
  ref?: Ref<FlatList<Item>>
  items: readonly Item[]
  /** For items that are loaded page by page. */
  loading?: LoadingState
  keyExtractor: (item: Item, index: number) => string
  renderItem: (entry: { item: Item; index: number }) => ReactElement | null
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Only the current list reports its scroll offset and its end. */
  isCurrent: boolean
  scrollValue: Animated.Value
  onScrolled: (offset: number) => void
  onEndScroll?: (() => void) | null
}

function CategoryItemsListView<Item>(props: ItemsListProps<Item>) {
  const { ref, items, loading, isCurrent, scrollValue, onScrolled, onEndScroll, contentContainerStyle, ...others } =
    props
  const { renderItem, ListEmptyComponent, ...rest } = others
  const onScroll = useScrollEvent(scrollValue, {
    onScroll: ({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y),
  })
  const common: FlatListProps<Item> = {
    data: items,
    renderItem: renderItem as FlatListProps<Item>['renderItem'],
    onScroll: isCurrent ? onScroll : undefined,
    scrollEventThrottle: 16,
    onEndReachedThreshold: 0.5,
    initialNumToRender: 6,
    // Small batches, because further items are rendered while the list slides in.
    maxToRenderPerBatch: 2,
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    style: styles.list,
    contentContainerStyle: [styles.content, contentContainerStyle],
    ...rest,
  }
  if (!loading) {
    const endReached = isCurrent ? () => onEndScroll?.() : undefined
    return <AnimatedList ref={ref} ListEmptyComponent={ListEmptyComponent} {...common} onEndReached={endReached} />
  }
  return (
    <LoadingList
      ref={ref}
      items={items}
      {...common}
      {...loading}
      ListType={AnimatedList}
      empty={ListEmptyComponent as ReactElement}
      onLoadMore={isCurrent ? loading.onLoadMore : undefined}
    />
  )
}

/**
 * Created here and not taken from `Animated.FlatList`, so that browsers load the list's code only with these screens.
 */
const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList

/** The items of one category. */
export const CategoryItemsList = memo(CategoryItemsListView) as typeof CategoryItemsListView

const styles = StyleSheet.create({ list: { flex: 1 }, content: { flexGrow: 1, maxWidth: WINDOW.width } })
