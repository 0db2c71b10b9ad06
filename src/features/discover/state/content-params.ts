import { AE, AP } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'
import type { InsightItem, StoryItem, SuperStoryItem } from './records'

const { success, close, media } = AE.CONTENT
const WITHOUT_SOURCE: string[] = [success, close, media.play]

/** What every event about a piece of content says of it. */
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
  /** Where the viewer was opened. */
  fromRoute?: string
  inCarousel?: boolean
  /** For a habit that the person made up, or for none. */
  isCustom?: boolean
  isOnlyBookmark?: boolean
}

/** What the viewer's events give as the source of an item. */
export function getInsightItemSource({ fromRoute, inCarousel, isCustom, isOnlyBookmark }: Place) {
  if (isOnlyBookmark) return SOURCE.bookmarks_discover
  if (inCarousel) return SOURCE.featured_insight
  if (fromRoute === ROUTES.INSIGHT_STORY) return SOURCE.story_discover
  if (fromRoute === ROUTES.TODAY) return isCustom ? SOURCE.featured_insight : SOURCE.habit_insight
  return SOURCE.feed_discover
}
