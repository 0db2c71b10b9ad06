export const INSIGHT_TYPES = {
  ARTICLE: 'article',
  STORY: 'story',
  INFOGRAPHIC: 'infographic',
  QUOTE: 'quote',
  QUIZ: 'quiz',
  VIDEO: 'video',
  REFLECTION_QUESTION: 'reflection_question',
  PODCAST: 'podcast',
  SUPER_STORY: 'super_story',
  /** A group of items that is one entry of the feed. */
  CAROUSEL: 'carousel',
} as const
export type InsightType = (typeof INSIGHT_TYPES)[keyof typeof INSIGHT_TYPES]

/** Marks the end of the day's new content in the feed. */
export const INSIGHT_BANNER = { NEW_INSIGHTS: 'new_insights' } as const

/** Any other position: the middle. */
export const INSIGHT_TITLE_POSITION = { BOTTOM: 'bottom', TOP: 'top' } as const
export const INSIGHT_TITLE_COLOR = { DARK: 'dark', LIGHT: 'light' } as const

/** What the last slide of a super story leads to. */
export const TRANSIT_TYPES = { LINKED_INSIGHT: 'linked_insight', BUTTON: 'button' } as const

/** What counts as seen, opened and read. Times in milliseconds. */
export const feedViewabilityTimes = {
  /** A card counts as seen if all of it was visible for `PREVIEW_TIME`. */
  CONTENT_PERCENT_VISIBLE: 100,
  PREVIEW_TIME: 3000,
  // For quotes and infographics, which are read in the feed.
  FROM_PREVIEW_TO_OPEN_TIME: 2000,
  FROM_OPEN_TO_SUCCESS_TIME: 5000,
  /** For items that were opened before but left too early. */
  FROM_PREVIEW_TO_SUCCESS_TIME: 4000,
}

/** The row of the feed that contains a story. */
export const STORY_PLACES = { HEADER: 'header', FOOTER: 'footer' } as const
export type StoryPlace = (typeof STORY_PLACES)[keyof typeof STORY_PLACES] | null
