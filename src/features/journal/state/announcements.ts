import { createAnnouncement } from '@/core/store/announcement'

/** Announced after the number of entries was updated from the server; see `getCountOfReflection`. */
export const reflectionsCounted = createAnnouncement('reflectionsCounted')

/** A new entry about a habit has been saved; not for routines. */
export const habitReflected = createAnnouncement<{ userHabitId: number }>('habitReflected')
