/** The channel of all notifications; Android lists them under this name. */
export const CHANNEL_ID = 'TARVO'

export const TIME_TO_NEW_INSIGHT = '16:00'

/** Where the stored reminders of a kind stand: none, the latest has fired, all are still ahead. */
export const TYPES_LAST_NOTIFICATION = {
  NOT_FOUND: 'NOT_FOUND',
  OCCURRED: 'OCCURRED',
  EXPECTED: 'EXPECTED',
} as const

/** From where people are asked for the permission. */
export const NOTIFICATION_EVENT_SOURCES = {
  HABIT: 'habit',
  PROFILE: 'profile',
  COURSE: 'course',
  HABIT_SETTINGS: 'habit_settings',
} as const
