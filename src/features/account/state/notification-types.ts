/**
 * Kinds of reminders. The value names the kind's list in the store and travels with each notification; in upper case it
 * names the texts. They are defined here because courses use them too.
 */
export const TYPES_NOTIFICATION = {
  DAILY_REFLECTION: 'daily_reflection',
  HABIT_REMIND: 'habit_remind',
  ROUTINE_REMIND: 'routine_remind',
  HABIT_REFLECTION: 'habit_reflection',
  ROUTINE_REFLECTION: 'routine_reflection',
  BACK_TO_COURSE: 'back_to_course',
  COURSE_DELAY: 'course_delay',
  NEW_INSIGHT: 'new_insight',
  REMOTE_PUSH: 'remote_push',
  HABIT_HOOK: 'habit_hook',
} as const
export type NotificationType = (typeof TYPES_NOTIFICATION)[keyof typeof TYPES_NOTIFICATION]
