/** Milliseconds in which a card grows into its page and back. */
export const DURATION_FADE_FEED = 300
export const DURATION_FADE_STORY = 200
