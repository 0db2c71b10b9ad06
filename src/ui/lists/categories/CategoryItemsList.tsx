import { memo, useMemo, type ComponentProps, type ReactElement, type Ref } from 'react'
import { Animated, FlatList, StyleSheet, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

type Props<Item> = Pick<
  FlatListProps<Item>,
  'viewabilityConfig' | 'onViewableItemsChanged' | 'ListEmptyComponent' | 'initialNumToRender'
> & {
  ref?: Ref<FlatList<Item>>
  items: readonly Item[]
  keyExtractor: (item: Item, index: number) => string
  renderItem: (entry: { item: Item; index: number }) => ReactElement | null
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Only the list in the middle tells how far it is scrolled and that its end is reached. */
  isCurrent: boolean
  scrollValue: Animated.Value
  onScrolled: (offset: number) => void
  onEndScroll?: (() => void) | null
}

function CategoryItemsListView<Item>(props: Props<Item>) {
  const { ref, items, isCurrent, scrollValue, onScrolled, onEndScroll, contentContainerStyle, ...rest } = props
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollValue } } }], {
        useNativeDriver: NATIVE_DRIVER,
        listener: (event: { nativeEvent: { contentOffset: { y: number } } }) =>
          onScrolled(event.nativeEvent.contentOffset.y),
      }),
    [scrollValue, onScrolled],
  )
  const data = items as ComponentProps<typeof Animated.FlatList<Item>>['data']
  return (
    <AnimatedList<Item>
      ref={ref as never} // the animated list answers to the same calls
      data={data}
      onScroll={isCurrent ? onScroll : undefined}
      scrollEventThrottle={16}
      onEndReached={isCurrent ? () => onEndScroll?.() : undefined}
      onEndReachedThreshold={0.5}
      initialNumToRender={6}
      // What follows is drawn while the list comes into sight, so it must take little of each frame.
      maxToRenderPerBatch={2}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      {...rest}
    />
  )
}

/** Made here, or every page would bring React Native's list with it. */
const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof Animated.FlatList

/** The items of one category. */
export const CategoryItemsList = memo(CategoryItemsListView) as typeof CategoryItemsListView

const styles = StyleSheet.create({ list: { flex: 1 }, content: { flexGrow: 1 } })
