import { useState } from 'react'
import type { ViewToken } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { feedViewabilityTimes } from '../../state/constants'
import type { FeedView } from '../../state/feed-view'
import type { ListEntry } from './entries'
import type { FeedContent, FeedEvents } from './feed-events'

const VIEWING = {
  itemVisiblePercentThreshold: feedViewabilityTimes.CONTENT_PERCENT_VISIBLE,
  minimumViewTime: feedViewabilityTimes.PREVIEW_TIME,
  waitForInteraction: false,
}

type Seen<Entry> = { viewableItems: ViewToken<Entry>[] }

/**
 * The props by which the list and its rows report visible items. They are stable, because lists don't support changing
 * them.
 */
export function useViewing(events: FeedEvents, { last, lastIndex }: FeedView) {
  const [isEndReached, setIsEndReached] = useState(false)
  const countEntries = useLatestCallback(({ viewableItems }: Seen<ListEntry | FeedContent>) =>
    events.handleViewable(
      viewableItems.flatMap(({ item, index }) =>
        // The row of stories between the list and its last entry isn't reported.
        item.type === 'stories' ? [] : [{ item, index: item === last ? lastIndex : index }],
      ),
    ),
  )
  const lookForEnd = useLatestCallback(({ viewableItems }: Seen<ListEntry>) => {
    if (viewableItems.some(({ item }) => item.type === 'new_insights')) setIsEndReached(true)
  })
  const countFeatured = useLatestCallback(({ viewableItems }: Seen<FeedContent>) =>
    events.handleFeatured(viewableItems.map(({ item, index }) => ({ item, index }))),
  )
  const [viewing] = useState(() => ({
    list: [
      { viewabilityConfig: VIEWING, onViewableItemsChanged: countEntries },
      { viewabilityConfig: { ...VIEWING, minimumViewTime: 0 }, onViewableItemsChanged: lookForEnd },
    ],
    stories: { viewabilityConfig: VIEWING, onViewableItemsChanged: countEntries },
    featured: { viewabilityConfig: VIEWING, onViewableItemsChanged: countFeatured },
  }))
  return { ...viewing, isEndReached }
}
