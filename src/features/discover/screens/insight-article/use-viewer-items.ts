import type { FeedRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import type { FeedRun } from '../../state/feed-view'
import {
  selectCarouselFeed,
  selectCarouselUserHabit,
  selectFeed,
  selectFeedBookmark,
} from '../../state/insight-selectors'

/** The items that the viewer swipes through: from the feed, the bookmarks, a carousel of Today, or a given list. */
export function useViewerItems({
  list,
  fromRoute,
  page,
  isOnlyBookmark,
  isPersonalized,
  userHabitId,
}: FeedRouteParams) {
  return useAppSelector((state): FeedRun | undefined => {
    if (list) return list
    if (fromRoute === ROUTES.TODAY) {
      return isPersonalized && userHabitId ? selectCarouselUserHabit(state, { userHabitId }) : selectCarouselFeed(state)
    }
    return (isOnlyBookmark ? selectFeedBookmark : selectFeed)(state).lists[page]
  })
}
