/** The longest texts that fields accept, in characters. */
export const TEXT_LIMITS = {
  VISUAL_MOTIVATION: 60,
  FORM_USE_FOR_PHOTO: 55,
  TEXT_CONTAINER: 128,
  CREATE_SPHERE: 48,
  USER_NAME: 48,
  HABIT_NAME: 38,
  REFLECTION_ANSWER: 2000,
  REFLECTION_TITLE: 48,
  /** Longer names are left out of the coach's greetings. */
  USER_NAME_IN_BIG_BUBBLE: 12,
} as const
