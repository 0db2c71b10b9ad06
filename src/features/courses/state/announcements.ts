import { createAnnouncement } from '@/core/store/announcement'

/** The server has taken it, and it is in the store. */
export const chapterCompleted = createAnnouncement<{ userHabitId: number; idChapter: number }>('chapterCompleted')
