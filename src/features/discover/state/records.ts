import type { PageButton } from '@/features/courses/state/page-records'
import type { Quiz } from '@/features/quiz/state/records'
import type { InsightType, TRANSIT_TYPES } from './constants'

export type InsightId = number | string

/** One piece of content. It always comes from the server; the app only updates fields. */
export type InsightItem = {
  id: InsightId
  type: Exclude<InsightType, 'carousel'>
  title?: string
  description?: string
  preview?: string
  carousel_preview?: string
  /** URL of a picture, audio or video, depending on the type. */
  file?: string
  /** HTML. */
  text?: string
  quote_text?: string
  quote_author?: string
  /** Seconds. */
  duration?: number
  /** Minutes. */
  time?: number
  question?: string
  featured_type?: string
  in_featured?: boolean
  expert_name?: string
  expert_photo?: string
  expert_description?: string
  expert_text?: string
  title_position?: string
  title_color?: string
  is_liked?: boolean
  likes_count?: number
  in_bookmarks?: boolean
  is_new?: boolean
  /** If it equals `first_generation_active_day`, the item is new. */
  day?: number
  first_generation_active_day?: number
  /** The key of read marks and journal answers. */
  insight_id?: InsightId
  user_link_habit_id?: number | null
  habit_id?: number | null
  habit_category_id?: number | null
} & Partial<Pick<Quiz, 'time_to_pass' | 'questions' | 'results' | 'show_all_answers_right'>>

export type FeedCarousel = { id?: InsightId; type: 'carousel'; in_carousel?: boolean; items: InsightItem[] }
export type FeedEntry = InsightItem | FeedCarousel

/** By page number. Page 0 is the end of the feed, the highest number its newest page. */
export type PageMap = Record<number, FeedEntry[]>
export type FeedPage = { feed: FeedEntry[]; page: number; count: number }
export type HabitsCarousel = Record<number, InsightItem[]>

type StoryCommon = {
  id: number
  title: string
  preview: string
  /** The slides. */
  files: string[]
  /** The words on each slide, for screen readers. */
  texts?: string[]
  is_liked?: boolean
  likes_count?: number
  in_bookmarks?: boolean
  insight_id?: number
  user_link_habit_id?: number | null
}

export type StoryItem = StoryCommon & {
  type: 'story'
  /** The page of the feed that contains the linked article. */
  linked_article_page: number | null
  linked_article_id?: number
}

export type SuperStoryItem = StoryCommon & {
  type: 'super_story'
  carousel_preview?: string
  habit_id?: number | null
  /** Defaults to the button. */
  transit?: (typeof TRANSIT_TYPES)[keyof typeof TRANSIT_TYPES]
  linked_insight?: InsightItem
  button?: Pick<PageButton, 'name' | 'action' | 'reflection_type'>
}

export type StoriesPage<Story = StoryItem | SuperStoryItem> = { stories: Story[]; page: number; count: number }
export type SuperStories = Record<number, SuperStoryItem>
