import { createAnnouncement } from '@/core/store/announcement'

/** The statistics of a habit were opened, `count` times by now. */
export const statisticsOpened = createAnnouncement<{ count: number }>('statisticsOpened')
