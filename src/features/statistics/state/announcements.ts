import { createAnnouncement } from '@/core/store/announcement'

/** Announced when the statistics of a habit are opened. `count` is the total number of openings. */
export const statisticsOpened = createAnnouncement<{ count: number }>('statisticsOpened')
