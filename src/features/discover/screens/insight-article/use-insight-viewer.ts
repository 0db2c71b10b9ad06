/*
 * Keeps track of which item is open and derives everything else from the list in the store. `turn`
 * moves to a neighbour, reports it and requests more pages before an end is reached; `leave`
 * reports the closing and hands the last item back to the screen that opened the viewer. The open
 * item is also kept in the store, so it can be updated when the list no longer holds it. `place`
 * is the screen's measure of movement, while the index is found anew on each render.
 */
import { useEffect, useState } from 'react'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { FeedRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { share, SHARE_TYPES } from '../../components/share'
import { useContentActions } from '../../components/use-content-actions'
import { INSIGHT_TYPES } from '../../state/constants'
import { getContentParams, getInsightItemSource } from '../../state/content-params'
import { addReadIdAction, fetchFeedPage } from '../../state/feed'
import { setOpenItem } from '../../state/insight-slice'
import type { InsightItem } from '../../state/records'
import { useViewerItems } from './use-viewer-items'

const { open, close, success, bookmark, share: shareEvent } = AE.CONTENT

/** The state of the viewer: the open item, swiping to its neighbours, and closing. */
export function useInsightViewer(feed: FeedRouteParams) {
  const { fromRoute, isOnlyBookmark, isPersonalized = false, scrollToItem } = feed
  const dispatch = useAppDispatch()
  const { fullList: list = [], from = null, to = null } = useViewerItems(feed) ?? {}
  const countOfFeed = useAppSelector(({ insight }) =>
    isOnlyBookmark ? insight.countPagesBookmark : insight.countPages,
  )
  const count = feed.countPage ?? countOfFeed ?? 0

  // `place` counts swiped pages. It isn't the index, because the list may grow at both ends.
  const [shown, setShown] = useState({ item: feed.item, place: 0 })
  // Ids are unique only within a type, so both are compared.
  const isShown = (of: InsightItem | null) => of?.id === shown.item.id && of.type === shown.item.type
  const index = list.findIndex(isShown)
  // A reloaded feed may no longer contain the open item; it stays open.
  const openItem = useAppSelector(({ insight }) => insight.openItem)
  // The list wins because it has the current likes and bookmarks, then the stored open item, and
  // last the item as it was when shown.
  const item = [...list, openItem].find(isShown) ?? shown.item

  const getSource = (of: InsightItem): string =>
    getInsightItemSource({ fromRoute, isOnlyBookmark, isCustom: !isPersonalized, inCarousel: of.in_featured })
  const track = (event: string, of: InsightItem, source = getSource(of)) =>
    trackEvent(AC.CONTENT, event, getContentParams(of, source, event))

  // Both the first item and each one turned to pass through here, so each becomes the stored open
  // item and is marked as read.
  const begin = useLatestCallback((of: InsightItem) => {
    dispatch(setOpenItem(of))
    dispatch(addReadIdAction({ id: of.id, userHabitId: of.user_link_habit_id }))
  })
  useEffect(() => begin(feed.item), [feed.item, begin])

  // A failed request is dropped without a message; a later turn near the same end asks again.
  const loadPage = (page: number) => void dispatch(fetchFeedPage(page, isOnlyBookmark)).catch(() => undefined)

  const turn = (step: number) => {
    const next = list[index + step]
    // A swipe that falls back to the same page has step 0 and must not report anything, nor must a
    // step beyond the list.
    if (!step || !next) return
    begin(next)
    track(open, next)
    track(close, item)
    // `place` grows by the step even if pages are added at the front in the meantime, which would
    // shift an index.
    setShown(({ place }) => ({ item: next, place: place + step }))
    scrollToItem?.(next.id, next.type)
    // `index` is still the one before the turn. With 6 items a turn from index 3 to 4 leaves one
    // item ahead and requests the next lower page. A `to` of 0 or null requests nothing.
    if (step > 0 && index + 3 >= list.length && to) loadPage(to - 1)
    // Towards the start the page numbers rise. With `from` 3 and 5 pages, page 4 is requested;
    // from page 4 nothing is. `from` is compared with null because 0 is a valid page.
    if (step < 0 && index - 2 <= 0 && from !== null && from + 1 < count) loadPage(from + 1)
  }

  const leave = () => {
    track(close, item)
    // A story is still below in the stack and needs no item back.
    if (fromRoute === ROUTES.INSIGHT_STORY) return navigationService.goBack()
    // Going one page forward and one back ends at place 0, so it doesn't count as turned.
    const shownLast = { ...feed, item, hasTurned: shown.place !== 0 }
    navigationService.navigate<string>(fromRoute, { from: ROUTES.INSIGHT_ARTICLE, feed: shownLast })
  }

  const { content_detail } = AP.CONTENT.source
  const isOfBookmark = (event: string) => event === bookmark.add || event === bookmark.remove
  // Bookmark events name the detail view as their source, while the other actions use the source
  // of the feed.
  const actions = useContentActions(item, (of, event) => (isOfBookmark(event) ? content_detail : getSource(of)))
  // An item missing from the list has index -1, and `index + 1` would then offer the first item as
  // its neighbour; `previous` looks up -2 and is undefined anyway.
  return {
    item,
    place: shown.place,
    previous: list[index - 1] as InsightItem | undefined,
    next: (index < 0 ? undefined : list[index + 1]) as InsightItem | undefined,
    turn,
    leave,
    getSource,
    like: actions.like,
    bookmark: actions.bookmark,
    share() {
      // Reported when the button is pressed, before the share action opens, so it doesn't tell
      // whether anything was shared.
      track(shareEvent, item, content_detail)
      shareContent(item)
    },
    trackSuccess: () => track(success, item),
  }
}

/** Quizzes have their own share action. */
function shareContent({ type, title, file, preview = '', carousel_preview = '' }: InsightItem) {
  // The defaults replace undefined only, while `||` also passes over null, so the first link that
  // exists is used.
  if (type === INSIGHT_TYPES.ARTICLE)
    void share(SHARE_TYPES.ARTICLE, { url: file || preview || carousel_preview, title })
  if (type === INSIGHT_TYPES.PODCAST) void share(SHARE_TYPES.PODCAST, { url: preview || carousel_preview, title })
  if (type === INSIGHT_TYPES.VIDEO) void share(SHARE_TYPES.VIDEO, { url: preview })
}
