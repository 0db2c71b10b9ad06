import { createAnnouncement } from '@/core/store/announcement'
import type { HabitType, UserHabit } from './records'

/** The server has confirmed a check or an uncheck. `type` is missing if the habit was deleted meanwhile. */
export const habitChecked = createAnnouncement<{
  userHabitId: number
  type?: HabitType
  day: string
  isCompleted: boolean
}>('habitChecked')

/** `isFirst`: the user had never had a habit before. */
export const habitCreated = createAnnouncement<{ userHabit: UserHabit; isFirst: boolean }>('habitCreated')

/**
 * The changed part of a habit, for rescheduling reminders: "times" are its slots, days and their reminders,
 * "reflection" the time of its reflection, "hook" the settings of the habit hook. Without a `type` the change may
 * affect habits and routines.
 */
export type HabitPart = 'times' | 'reflection' | 'hook'
export const habitChanged = createAnnouncement<{ userHabitId: number; type?: HabitType; parts: HabitPart[] }>(
  'habitChanged',
)

export const habitDeleted = createAnnouncement<{ userHabitId: number }>('habitDeleted')
