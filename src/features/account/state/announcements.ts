import { createAnnouncement } from '@/core/store/announcement'

/** The name is already in the store. */
export const userRenamed = createAnnouncement('userRenamed')

/** Kinds of reminders that come once a day at a time of the person's choice. */
export type DailyReminder = 'back_to_course' | 'daily_reflection' | 'new_insight'

/** The time or the switch of a daily reminder is another. `isSwitchedOn`: this change has put it on. */
export const reminderSettingsChanged = createAnnouncement<{ type: DailyReminder; isSwitchedOn: boolean }>(
  'reminderSettingsChanged',
)
