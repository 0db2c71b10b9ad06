import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { feedViewabilityTimes as TIMES, INSIGHT_TYPES } from '../../state/constants'
import { getContentParams } from '../../state/content-params'
import { transformToViewableItem, type ViewableEntry } from '../../state/feed-view'
import type { InsightItem, StoryItem, SuperStoryItem } from '../../state/records'

const { bookmark, preview, open, success } = AE.CONTENT
const { source: SOURCE } = AP.CONTENT

export type FeedContent = InsightItem | StoryItem | SuperStoryItem
type Seen = { item: FeedContent; index: number | null }
type Mode = { isOnlyBookmark: boolean; isPreviewEventEnabled: boolean }

const keyOf = ({ item: { id, type } }: Seen) => `${type}/${id}`
/** These types are read in the feed, so being visible counts as opening them. */
const isReadInPlace = ({ item: { type } }: Seen) => type === INSIGHT_TYPES.QUOTE || type === INSIGHT_TYPES.INFOGRAPHIC

/** Reports which entries of the feed are viewed. Each is reported once until the events are reset. */
export function createFeedEvents(getMode: () => Mode) {
  const previewed = new Set<string>()
  const opened = new Set<string>()
  const watched = new Set<string>()
  let openTimer: ReturnType<typeof setTimeout> | undefined
  let successTimer: ReturnType<typeof setTimeout> | undefined

  function getSource(item: FeedContent, event: string): string {
    const { isOnlyBookmark } = getMode()
    if (event === bookmark.add || event === bookmark.remove) {
      return isOnlyBookmark ? SOURCE.content_bookmark : SOURCE.content_preview
    }
    if (isOnlyBookmark) return SOURCE.bookmarks_discover
    if (item.type === INSIGHT_TYPES.STORY) return SOURCE.story_discover
    return 'in_featured' in item && item.in_featured ? SOURCE.featured_discover : SOURCE.feed_discover
  }

  const track = (event: string, item: FeedContent, params = {}) =>
    trackEvent(AC.CONTENT, event, { ...getContentParams(item, getSource(item, event), event), ...params })

  const clearTimeouts = () => {
    clearTimeout(openTimer)
    clearTimeout(successTimer)
  }

  function startOpen(seen: Seen) {
    if (!isReadInPlace(seen)) return
    clearTimeouts()
    openTimer = setTimeout(() => {
      track(open, seen.item)
      opened.add(keyOf(seen))
      startSuccess(seen, TIMES.FROM_OPEN_TO_SUCCESS_TIME)
    }, TIMES.FROM_PREVIEW_TO_OPEN_TIME)
  }

  function startSuccess(seen: Seen, delay: number) {
    if (!isReadInPlace(seen)) return
    clearTimeout(successTimer)
    successTimer = setTimeout(() => {
      track(success, seen.item)
      watched.add(keyOf(seen))
    }, delay)
  }

  function countPreviews(seen: Seen[]) {
    const fresh = seen.filter(entry => !previewed.has(keyOf(entry)))
    fresh.forEach(entry => previewed.add(keyOf(entry)))
    for (const entry of fresh) {
      const scrollPosition = entry.index === null ? null : entry.index + 1
      if (getMode().isPreviewEventEnabled) track(preview, entry.item, { scrollPosition })
      startOpen(entry)
    }
    return fresh.length > 0
  }

  return {
    getSource,
    track,
    clearTimeouts,

    clearViewableItems() {
      for (const memory of [previewed, opened, watched]) memory.clear()
      clearTimeouts()
    },

    /** Called with the entries or stories that were visible for long enough. */
    handleViewable(entries: ViewableEntry[]) {
      const seen = transformToViewableItem(entries) as Seen[]
      if (seen.length && seen.every(({ item }) => item.type !== INSIGHT_TYPES.STORY)) clearTimeouts()
      if (countPreviews(seen)) return
      const unopened = seen.filter(entry => !opened.has(keyOf(entry)))
      if (unopened.length) return unopened.forEach(startOpen)
      for (const entry of seen) {
        if (!watched.has(keyOf(entry))) startSuccess(entry, TIMES.FROM_PREVIEW_TO_SUCCESS_TIME)
      }
    },

    /**
     * Called with the visible items of a featured row, also when the row itself is below the window. So the list reports
     * the first ones, and the row only those that come by swiping.
     */
    handleFeatured(seen: Seen[]) {
      if (seen[0]?.index !== 0) countPreviews(seen)
    },
  }
}

export type FeedEvents = ReturnType<typeof createFeedEvents>
