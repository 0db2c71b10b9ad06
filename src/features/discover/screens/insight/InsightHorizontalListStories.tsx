/*
 * Draws a row of stories, either as round icons or as tiles, with placeholders while they load. It
 * serves both the header and the footer of the feed, and hands its place to toStory so that the
 * opener knows which row was pressed. Among the bookmarks it also fetches further pages when its
 * end is reached.
 */
import { memo, type Ref } from 'react'
import { StyleSheet, View, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { SHIMMER_THEMES, ShimmerComponent } from '@/ui/animations/ShimmerComponent'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { NewArticleCard } from '../../components/NewArticleCard'
import { StoryIcon } from '../../components/StoryIcon'
import type { StoryPlace } from '../../state/constants'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import { fetchBookmark } from '../../state/stories'
import { getFullWatchedStories } from '../../state/story-selectors'
import { rowStyles } from './row-styles'
import { ShimmerStoriesComponent, ShimmerSuperStoriesComponent } from './Shimmers'

type Props = Pick<FlatListProps<StoryItem | SuperStoryItem>, 'viewabilityConfig' | 'onViewableItemsChanged'> & {
  ref?: Ref<SnapListHandle>
  /**
   * Both kinds fit the type, but the snap size below is taken from one card, so a row should hold
   * only the kind that isSuperStories names.
   */
  data: readonly (StoryItem | SuperStoryItem)[]
  /** Shows tiles instead of round icons. */
  isSuperStories?: boolean
  /**
   * Replaces both the title and the cards with placeholders.
   */
  isLoading?: boolean
  /** Saved stories are loaded page by page. */
  isOnlyBookmark: boolean
  /**
   * Becomes null when it is left out, and is passed to toStory as such.
   */
  place?: StoryPlace
  toStory: (item: StoryItem | SuperStoryItem, place: StoryPlace) => void
  style?: StyleProp<ViewStyle>
}

export const InsightHorizontalListStories = memo(function InsightHorizontalListStories(props: Props) {
  const { ref, data, isSuperStories = false, isLoading = false, isOnlyBookmark, place = null, toStory, style } = props
  const { viewabilityConfig, onViewableItemsChanged } = props
  const dispatch = useAppDispatch()
  // Looked up by story id with the in operator, so the presence of a key marks a story as watched,
  // whatever its value.
  const fullWatched = useAppSelector(getFullWatchedStories)
  // The two kinds of stories have separate page counters.
  const page = useAppSelector(({ stories }) => (isSuperStories ? stories.superPageInfo : stories.pageInfo).page)
  // Card only provides the sizes for snapping, as renderItem chooses the component by the type of
  // each item.
  const [Card, Shimmer] = isSuperStories
    ? [NewArticleCard, ShimmerSuperStoriesComponent]
    : [StoryIcon, ShimmerStoriesComponent]

  const loadMore = () => {
    // Pages are fetched downwards: with page 2 in the store, page 1 is asked for, and at page 0 or
    // without a page nothing more is. A failure is swallowed, so the row just stays as long as it
    // is.
    if (isOnlyBookmark && page) dispatch(fetchBookmark(page - 1, isSuperStories)).catch(() => undefined)
  }
  // The minimum height keeps the feed below from jumping when the placeholders give way to cards.
  // The watched marks are passed as extraData because the list wouldn't render its items again for
  // a change outside of its data.
  return (
    <View style={[rowStyles.row, style]}>
      <ShimmerComponent isContentVisible={!isLoading} shimmerColors={SHIMMER_THEMES.BROWN} shimmerStyle={styles.title}>
        <TextComponent role="heading" aria-level={2} style={rowStyles.title}>
          {t(isSuperStories ? 'INSIGHT.HABITS' : 'INSIGHT.STORIES')}
        </TextComponent>
      </ShimmerComponent>
      <View style={{ minHeight: isSuperStories ? NewArticleCard.HEIGHT : STORY_HEIGHT }}>
        {isLoading ? (
          <Shimmer />
        ) : (
          <SnapList
            // The saved stories start at their beginning, and so do the others afterwards.
            key={String(isOnlyBookmark)}
            ref={ref}
            items={data}
            keyOf={({ type, id }) => `${type}/${id}`}
            renderItem={item =>
              item.type === 'super_story' ? (
                <NewArticleCard item={item} onPress={() => toStory(item, place)} />
              ) : (
                <StoryIcon item={item} place={place} isWatched={item.id in fullWatched} onPress={toStory} />
              )
            }
            extraData={fullWatched}
            size={Card.WIDTH + 2 * Card.MARGIN_HORIZONTAL}
            pad={isSuperStories ? dw(11) : dw(15)}
            bounces={false}
            onEndReached={loadMore}
            onEndReachedThreshold={1}
            viewabilityConfig={viewabilityConfig}
            onViewableItemsChanged={onViewableItemsChanged}
          />
        )}
      </View>
    </View>
  )
})

/** Height of the icon with its title. */
const STORY_HEIGHT = StoryIcon.WIDTH + dh(5) + dw(18)

/**
 * The size of the title's placeholder, not of the title itself.
 */
const styles = StyleSheet.create({
  title: { width: dw(110), height: dw(24), marginBottom: dh(10), marginLeft: dw(15) },
})
