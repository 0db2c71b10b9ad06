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
  /** A group of items that stands in the feed as one entry. */
  CAROUSEL: 'carousel',
} as const
export type InsightType = (typeof INSIGHT_TYPES)[keyof typeof INSIGHT_TYPES]

/** Stands in the shown feed where the day's new content ends. */
export const INSIGHT_BANNER = { NEW_INSIGHTS: 'new_insights' } as const

/** Any other position: the middle. */
export const INSIGHT_TITLE_POSITION = { BOTTOM: 'bottom', TOP: 'top' } as const
export const INSIGHT_TITLE_COLOR = { DARK: 'dark', LIGHT: 'light' } as const

/** Where the end of a super story leads. */
export const TRANSIT_TYPES = { LINKED_INSIGHT: 'linked_insight', BUTTON: 'button' } as const

/** What counts as seen, opened and read. Times in milliseconds. */
export const feedViewabilityTimes = {
  /** A card was looked at when all of it was on the screen for so long. */
  CONTENT_PERCENT_VISIBLE: 100,
  PREVIEW_TIME: 3000,
  // Quotes and infographics are read where they stand.
  FROM_PREVIEW_TO_OPEN_TIME: 2000,
  FROM_OPEN_TO_SUCCESS_TIME: 5000,
  /** For one that was opened before and left too early. */
  FROM_PREVIEW_TO_SUCCESS_TIME: 4000,
}

/** In which row of the feed a story stands. */
export const STORY_PLACES = { HEADER: 'header', FOOTER: 'footer' } as const
export type StoryPlace = (typeof STORY_PLACES)[keyof typeof STORY_PLACES] | null
