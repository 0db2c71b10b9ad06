/**
 * Defines the kinds of buttons and the actions of the big ones as constant tables, and derives a
 * union type from the values of each, so that a new entry extends its type by itself.
 */
export const TYPES_BUTTONS = { BIG: 'big', SKIP: 'skip', SMALL: 'small', DONE: 'done' } as const
export type TypeButton = (typeof TYPES_BUTTONS)[keyof typeof TYPES_BUTTONS]

/** The actions of big buttons. The default is to open the next page. */
export const ACTIONS_BUTTONS = {
  NEXT: 'next',
  SHARE: 'share',
  ADD_REFLECTION: 'add_reflection',
  OPEN_REFLECTIONS_LIST: 'open_reflections_list',
  OPEN_TEXT_INPUT: 'open_text_input',
  ADD_MOTIVATION: 'add_motivation',
  VISIT_COMMUNITY: 'visit_community',
  OPEN_HABIT_STATS: 'open_habit_stats',
  OPEN_JOURNEY: 'open_journey',
  OPEN_BONUS_ARTICLE: 'open_bonus_article',
  OPEN_BONUS_QUIZ: 'open_bonus_quiz',
  EDIT_HABIT: 'edit_habit',
  TRACKING_TUTORIAL: 'tracking_tutorial',
  LONGTAP_TUTORIAL: 'longtap_tutorial',
  HABIT_REMINDER: 'habit_reminder',
  COMPLETE_FIRST_SESSION_SETUP: 'complete_first_session_setup',
} as const
/**
 * Without `as const` above, this would widen to `string`. As it is, 'next' is accepted but the key
 * 'NEXT' isn't.
 */
export type ActionButton = (typeof ACTIONS_BUTTONS)[keyof typeof ACTIONS_BUTTONS]
