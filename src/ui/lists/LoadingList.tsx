import type { ComponentType, ReactNode, Ref } from 'react'
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FailedLoad } from './FailedLoad'

type Replaced = 'data' | 'ListEmptyComponent' | 'ListFooterComponent' | 'onEndReached' | 'onRefresh' | 'refreshing'

/** The state of a list that is loaded from the server. */
export type LoadingState = {
  /** Of the latest request, for the first page or a later one. */
  status: 'loading' | 'failed' | 'loaded'
  /** Repeats the failed request: for the first page if there are no items, else for the next one. */
  onTryAgain: () => unknown
  hasMore?: boolean
  /** Called near the end of the list if there are more items. */
  onLoadMore?: () => unknown
}

type Props<Item> = Omit<FlatListProps<Item>, Replaced> &
  LoadingState & {
    ref?: Ref<FlatList<Item>>
    items: readonly Item[]
    /** For example an animated list. */
    ListType?: ComponentType<any>
    /** Shown while the first page loads, such as shimmering cards. */
    waiting?: ReactNode
    /** Shown if the loaded list is empty. */
    empty?: ReactNode
  }

/** A list whose items come from the server, page by page. */
export function LoadingList<Item>(props: Props<Item>) {
  const { ListType = FlatList, items, status, onTryAgain, hasMore = false, onLoadMore, ...others } = props
  const { waiting, empty, ...rest } = others
  const hasItems = items.length > 0

  const emptyPlace = {
    loading: waiting ?? <Loader isAlone />,
    failed: <FailedLoad onTryAgain={onTryAgain} style={styles.alone} />,
    loaded: empty,
  }
  const footer = {
    loading: <Loader />,
    failed: <FailedLoad onTryAgain={onTryAgain} />,
    loaded: hasMore && <Loader />,
  }
  return (
    <ListType
      {...rest}
      data={items}
      contentContainerStyle={[styles.content, rest.contentContainerStyle]}
      ListEmptyComponent={<View style={styles.content}>{emptyPlace[status]}</View>}
      ListFooterComponent={hasItems ? <>{footer[status]}</> : null}
      onEndReached={() => hasItems && hasMore && status === 'loaded' && onLoadMore?.()}
    />
  )
}

const Loader = ({ isAlone = false }) => (
  <View style={isAlone ? styles.alone : styles.loader}>
    <DoubleBounceLoader size={dw(isAlone ? 40 : 30)} color={COLORS.DULL_TEAL} />
  </View>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  alone: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: dw(200) },
  loader: { alignItems: 'center', paddingVertical: dw(20) },
})
