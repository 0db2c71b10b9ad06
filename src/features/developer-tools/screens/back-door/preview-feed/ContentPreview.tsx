/*
 * Picks a card for a piece of content by its type and wires its press to the viewer for that type.
 * The smaller cards are repeated in a snapping row, while infographics, quotes and large article
 * cards stand alone. Navigation carries a context built around just this item, together with the
 * route name from the props.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { InfographicCard, QuoteCard } from '@/features/discover/components/CommonCard'
import { InsightCard } from '@/features/discover/components/InsightCard'
import { InsightCardSmall } from '@/features/discover/components/InsightCardSmall'
import { NewArticleCard } from '@/features/discover/components/NewArticleCard'
import { StoryIcon } from '@/features/discover/components/StoryIcon'
import type { InsightItem, StoryItem, SuperStoryItem } from '@/features/discover/state/records'
import { SnapList } from '@/ui/lists/SnapList'
import { dw } from '@/ui/theme/dimensions'
import type { Content } from './request'

type Props = { item: Content; fromSmall: boolean; routeName: RouteName }

/** Renders the card of the item. Other types have no card. */
export const ContentPreview = (props: Props) => <View style={styles.wide}>{drawCard(props)}</View>

/**
 * The casts are not checked at run time. They fit because the switch attaches toArticle to
 * articles and toStory to stories and super stories.
 */
function drawCard({ item, fromSmall, routeName }: Props) {
  const toArticle = () => openArticle(item as InsightItem, fromSmall, routeName)
  const toStory = () => openStory(item as StoryItem | SuperStoryItem, routeName)
  switch (item.type) {
    case 'infographic':
      return <InfographicCard item={item} />
    case 'quote':
      return <QuoteCard item={item} />
    case 'article':
      if (!fromSmall) return <InsightCard item={item} onPress={toArticle} />
      // The size covers the card and the margins on both sides: a width of 100 with margins of 5
      // gives 110.
      return (
        <SevenTimes size={InsightCardSmall.WIDTH + 2 * InsightCardSmall.MARGIN_HORIZONTAL}>
          <InsightCardSmall item={item} onPress={toArticle} />
        </SevenTimes>
      )
    case 'story':
      return (
        <SevenTimes size={StoryIcon.WIDTH + 2 * StoryIcon.MARGIN_HORIZONTAL}>
          <StoryIcon item={item as StoryItem} isWatched={false} onPress={toStory} />
        </SevenTimes>
      )
    case 'super_story':
      // is_new stands after the spread, so it overrides the item's own value.
      return (
        <SevenTimes size={NewArticleCard.WIDTH}>
          <NewArticleCard item={{ ...(item as InsightItem), is_new: true }} onPress={toStory} />
        </SevenTimes>
      )
    default:
      return null
  }
}

/**
 * Keys of the places in the row. They must differ, as keyOf returns them unchanged, while
 * renderItem ignores them and draws the same card seven times.
 */
const PLACES = ['0', '1', '2', '3', '4', '5', '6']

/** A row as in the feed, to try its scrolling. */
const SevenTimes = ({ size, children }: { size: number; children: ReactNode }) => (
  <SnapList items={PLACES} keyOf={place => place} renderItem={() => children} size={size} pad={dw(15)} />
)

const openArticle = (item: InsightItem, fromSmall: boolean, fromRoute: RouteName) =>
  navigationService.navigate(ROUTES.INSIGHT_ARTICLE, {
    feed: {
      fromRoute,
      item,
      fromSmall,
      page: 0,
      isOnlyBookmark: false,
      countPage: 0,
      list: { list: [item], fullList: [item], from: 0, to: 0 },
    },
  })

/**
 * One function serves both kinds, since superStory follows from the type: 'story' gives false,
 * 'super_story' gives true.
 */
const openStory = (item: StoryItem | SuperStoryItem, fromRoute: RouteName) =>
  navigationService.navigate(ROUTES.INSIGHT_STORY, {
    story: {
      fromRoute,
      item,
      place: null,
      isOnlyBookmark: false,
      list: [item],
      superStory: item.type === 'super_story',
    },
  })

/**
 * Lets the cards reach dw(15) beyond the parent's content on both sides. SevenTimes passes the
 * same amount as pad, so change the two together.
 */
const styles = StyleSheet.create({ wide: { marginHorizontal: dw(-15) } })
