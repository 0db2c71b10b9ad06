export const COLOR_COACH_BTN = { GREEN: 'green', ORANGE: 'orange' } as const
export type ColorOfButton = (typeof COLOR_COACH_BTN)[keyof typeof COLOR_COACH_BTN]
export const ALIGN_SMALL_COACH_BTN = { TOP: 'top', CENTER: 'center', BOTTOM: 'bottom' } as const

/**
 * Messages that are shown for a limited time, by priority. The values are keys in the store and prefixes of event
 * names.
 */
export const MENTAL_COACH_MESSAGE_TYPES = {
  HABIT_HOOK: 'habitHook',
  REWARD: 'reward',
  REFLECTION: 'reflection',
  INTENTION: 'intention',
} as const
export type MentalCoachMessageType = (typeof MENTAL_COACH_MESSAGE_TYPES)[keyof typeof MENTAL_COACH_MESSAGE_TYPES]

/** For messages that belong to no time slot. */
export const DEFAULT_TIME_ID = -1
