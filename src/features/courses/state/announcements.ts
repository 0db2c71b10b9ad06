import { createAnnouncement } from '@/core/store/announcement'

/** Announced after the server has confirmed it and the store is updated. */
export const chapterCompleted = createAnnouncement<{ userHabitId: number; idChapter: number }>('chapterCompleted')
