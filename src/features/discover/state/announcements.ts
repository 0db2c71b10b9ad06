import { createAnnouncement } from '@/core/store/announcement'

/** Announced after the item was marked as read in the store. */
export const insightRead = createAnnouncement('insightRead')
/** Announced when a story is opened for the first time. */
export const storyWatched = createAnnouncement('storyWatched')
export const feedOpened = createAnnouncement('feedOpened')
