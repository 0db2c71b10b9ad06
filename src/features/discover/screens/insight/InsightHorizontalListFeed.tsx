/*
 * Draws the featured items of a carousel as a titled, snapping row. The viewability props go
 * untouched to the list inside, and the ref gives the parent the handle that scrolls it.
 */
import { memo, useMemo, type Ref } from 'react'
import { View, type FlatListProps } from 'react-native'
import { t } from '@/core/texts'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { InsightCardSmall } from '../../components/InsightCardSmall'
import type { GetSource } from '../../components/use-content-actions'
import { isFeatured } from '../../state/feed-view'
import type { InsightItem } from '../../state/records'
import { rowStyles } from './row-styles'

type Props = Pick<FlatListProps<InsightItem>, 'viewabilityConfig' | 'onViewableItemsChanged'> & {
  ref?: Ref<SnapListHandle>
  data: InsightItem[]
  getSourceForAnalytics: GetSource
  toArticle: (item: InsightItem) => void
}

/** A row of small cards between the large ones. */
export const InsightHorizontalListFeed = memo(function InsightHorizontalListFeed(props: Props) {
  // What remains in viewing is just the pair of viewability props.
  const { ref, data, getSourceForAnalytics, toArticle, ...viewing } = props
  // The feed list applies the same filter to work out which card to scroll to. If the two filters
  // differ, it scrolls to the wrong card. The memo keeps the array the same until data changes.
  const articles = useMemo(() => data.filter(isFeatured), [data])
  // Keys join type and id, so that two items of different types may share an id.
  return (
    <View>
      <TextComponent role="heading" aria-level={2} style={rowStyles.title}>
        {t('INSIGHT.FEATURED')}
      </TextComponent>
      <SnapList
        {...viewing}
        ref={ref}
        items={articles}
        keyOf={({ type, id }) => `${type}/${id}`}
        renderItem={item => (
          <View style={rowStyles.cell}>
            <InsightCardSmall item={item} getSourceForAnalytics={getSourceForAnalytics} onPress={toArticle} />
          </View>
        )}
        size={InsightCardSmall.WIDTH + 2 * InsightCardSmall.MARGIN_HORIZONTAL}
        pad={dw(15)}
        bounces={false}
        style={rowStyles.list}
      />
    </View>
  )
})
