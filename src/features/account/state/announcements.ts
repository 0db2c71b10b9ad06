import { createAnnouncement } from '@/core/store/announcement'

/** Announced after the new name is in the store. */
export const userRenamed = createAnnouncement('userRenamed')

export type DailyReminder = 'back_to_course' | 'daily_reflection' | 'new_insight'

/** A daily reminder's time or switch has changed. `isSwitchedOn`: this change has turned it on. */
export const reminderSettingsChanged = createAnnouncement<{ type: DailyReminder; isSwitchedOn: boolean }>(
  'reminderSettingsChanged',
)
