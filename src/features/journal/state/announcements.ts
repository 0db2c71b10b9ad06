import { createAnnouncement } from '@/core/store/announcement'

/** The server has counted the entries anew after one was added; `getCountOfReflection` tells the number. */
export const reflectionsCounted = createAnnouncement('reflectionsCounted')

/** A new entry about a habit has been saved; not for routines. */
export const habitReflected = createAnnouncement<{ userHabitId: number }>('habitReflected')
