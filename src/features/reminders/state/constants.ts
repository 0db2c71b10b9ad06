/** The channel of all notifications. Android shows its name in the settings. */
export const CHANNEL_ID = 'TARVO'

export const TIME_TO_NEW_INSIGHT = '16:00'

/** The state of the stored reminders of a type: none, some have fired, or all are in the future. */
export const TYPES_LAST_NOTIFICATION = {
  NOT_FOUND: 'NOT_FOUND',
  OCCURRED: 'OCCURRED',
  EXPECTED: 'EXPECTED',
} as const

/** Where the permission is requested, for events. */
export const NOTIFICATION_EVENT_SOURCES = {
  HABIT: 'habit',
  PROFILE: 'profile',
  COURSE: 'course',
  HABIT_SETTINGS: 'habit_settings',
} as const
