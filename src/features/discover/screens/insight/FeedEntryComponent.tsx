/*
 * Picks the component for an entry by its type and hands it the shared events and opening
 * callbacks. Rows also register a handle under a key, through which the list can scroll them
 * sideways later. It keeps no state of its own.
 */
import type { ComponentProps } from 'react'
import { InfographicCard, QuoteCard } from '../../components/CommonCard'
import { InsightCard } from '../../components/InsightCard'
import { INSIGHT_TYPES } from '../../state/constants'
import type { ListEntry } from './entries'
import type { FeedEvents } from './feed-events'
import { InsightHorizontalListFeed } from './InsightHorizontalListFeed'
import { InsightHorizontalListStories } from './InsightHorizontalListStories'
import { NewInsightsEndComponent } from './NewInsightsEndComponent'
import type { RowHandles } from './row-handles'
import type { FeedOpening } from './use-feed-opening'

type Row = ComponentProps<typeof InsightHorizontalListFeed>

type Props = {
  entry: ListEntry
  events: FeedEvents
  opening: FeedOpening
  rows: RowHandles
  /** The person has scrolled to the end of the new content. */
  isEndReached: boolean
  /**
   * The ref and the place are left out because they are set below, where this row is known to be
   * the footer.
   */
  stories: Omit<ComponentProps<typeof InsightHorizontalListStories>, 'ref' | 'place'>
  featured: Pick<Row, 'viewabilityConfig' | 'onViewableItemsChanged'>
}

/** The list adds its own gaps. */
const NO_MARGIN = { marginBottom: 0 }

/** Renders an entry of the feed as the card or row of its type. */
export function FeedEntryComponent({ entry, events, opening, rows, isEndReached, stories, featured }: Props) {
  switch (entry.type) {
    case 'stories':
      // The handle key and the place are the same word, since the list passes a place straight to
      // rows.scrollTo.
      return <InsightHorizontalListStories {...stories} ref={rows.ref('footer')} place="footer" style={NO_MARGIN} />
    case 'new_insights':
      return <NewInsightsEndComponent runAnimation={isEndReached} />
    // The handle is kept under the entry's id, which the list uses again to scroll to a card
    // inside the group.
    case INSIGHT_TYPES.CAROUSEL:
      return (
        <InsightHorizontalListFeed
          {...featured}
          ref={rows.ref(entry.id!)}
          data={entry.items}
          getSourceForAnalytics={events.getSource}
          toArticle={opening.toFeatured}
        />
      )
    case INSIGHT_TYPES.QUOTE:
      return <QuoteCard item={entry} getSourceForAnalytics={events.getSource} />
    case INSIGHT_TYPES.INFOGRAPHIC:
      return <InfographicCard item={entry} getSourceForAnalytics={events.getSource} />
    // Any type without a case above becomes a large card, the only one here that gets the onPress
    // for a single item.
    default:
      return <InsightCard item={entry} getSourceForAnalytics={events.getSource} onPress={opening.toItem} />
  }
}
