import { createAnnouncement } from '@/core/store/announcement'

/** The mark is already in the store. */
export const insightRead = createAnnouncement('insightRead')
/** A story that had no mark was opened. */
export const storyWatched = createAnnouncement('storyWatched')
export const feedOpened = createAnnouncement('feedOpened')
