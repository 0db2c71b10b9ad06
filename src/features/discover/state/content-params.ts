import { AE, AP } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'
import type { InsightItem, StoryItem, SuperStoryItem } from './records'

const { success, close, media } = AE.CONTENT
const WITHOUT_SOURCE: string[] = [success, close, media.play]

/** The parameters of all events about a piece of content. */
export function getContentParams(item: InsightItem | StoryItem | SuperStoryItem, source?: string, event?: string) {
  const { in_featured, habit_id, habit_category_id } = item as Partial<InsightItem>
  return {
    type: in_featured ? 'featured' : item.type,
    content_id: item.id,
    habit_id: habit_id ?? null,
    category_id: habit_category_id ?? null,
    ...(event && !WITHOUT_SOURCE.includes(event) && { source }),
  }
}

const { source: SOURCE } = AP.CONTENT

type Place = {
  /** The route from which the viewer was opened. */
  fromRoute?: string
  inCarousel?: boolean
  /** True for content of a custom habit, or of none. */
  isCustom?: boolean
  isOnlyBookmark?: boolean
}

/** The `source` of the viewer's events. */
export function getInsightItemSource({ fromRoute, inCarousel, isCustom, isOnlyBookmark }: Place) {
  if (isOnlyBookmark) return SOURCE.bookmarks_discover
  if (inCarousel) return SOURCE.featured_insight
  if (fromRoute === ROUTES.INSIGHT_STORY) return SOURCE.story_discover
  if (fromRoute === ROUTES.TODAY) return isCustom ? SOURCE.featured_insight : SOURCE.habit_insight
  return SOURCE.feed_discover
}
