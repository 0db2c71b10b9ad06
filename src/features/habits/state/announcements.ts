import { createAnnouncement } from '@/core/store/announcement'
import type { HabitType, UserHabit } from './records'

/** The server has taken a check, or that one was taken back. `type` is absent when the habit was deleted meanwhile. */
export const habitChecked = createAnnouncement<{
  userHabitId: number
  type?: HabitType
  day: string
  isCompleted: boolean
}>('habitChecked')

/** `isFirst`: the user had never had a habit before. */
export const habitCreated = createAnnouncement<{ userHabit: UserHabit; isFirst: boolean }>('habitCreated')

/**
 * What of a habit has changed, as far as reminders depend on it: "times" are its slots, days and their reminders,
 * "reflection" is the time of its reflection, "hook" what the habit hook is planned by.
 * Without a `type` the change may concern habits and routines.
 */
export type HabitPart = 'times' | 'reflection' | 'hook'
export const habitChanged = createAnnouncement<{ userHabitId: number; type?: HabitType; parts: HabitPart[] }>(
  'habitChanged',
)

export const habitDeleted = createAnnouncement<{ userHabitId: number }>('habitDeleted')
