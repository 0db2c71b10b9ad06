import { AE } from '@/core/analytics/names'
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
