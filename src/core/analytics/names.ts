import { ACCOUNT_EVENTS } from './events/account'
import { APP_EVENTS } from './events/app'
import { CONTENT_EVENTS } from './events/content'
import { HABIT_EVENTS } from './events/habits'

export { AP } from './parameter-values'

/**
 * Categories of events. Trackers receive category and event joined by "_":
 * `AC.PROFILE` with `AE.PROFILE.settings.open` arrives as "profile_settings_open".
 */
export const AC = {
  APP: 'app',
  APP_LIB: 'app_lib',
  COACH: 'coach',
  CONTENT: 'content',
  /** What is counted: `trackEventCounter` adds the count to the name of some of these events. */
  COUNTER: {
    habit: 'habit',
    routine: 'routine',
    task: 'task',
    reflection: 'reflection',
    rate_us: 'rate_us',
    app: 'app',
    story: 'story',
    quote: 'quote',
    article: 'article',
    infographic: 'infographic',
  },
  COURSE: 'course',
  DELETE_ACCOUNT: 'delete_account',
  FIRST_SESSION: 'fs',
  /** With `AE.HABIT_ROUTINE`, as `ROUTINE`. */
  HABIT: 'habit',
  HABIT_SETTINGS: 'habit_settings',
  INSIGHT: 'insight',
  INTENTION: 'intention',
  JOURNEY: 'journey',
  NOTIFICATION: 'notification',
  ONBOARDING: 'onb_v3',
  PROFILE: 'profile',
  QUIZ: 'quiz',
  REFLECTION: 'reflection',
  ROUTINE: 'routine',
  SIGN_IN: 'sign_in',
  SIGN_UP: 'sign_up',
  SIGN_OUT: 'sign_out',
  SPLASH: 'splash',
  STATS: 'stats',
  SUPER_STORY: 'superstory',
  TODAY: 'today',
  TRACKER: 'tracker',
  TUTORIAL: 'tutorial',
} as const

/** Names of events, grouped like the categories. */
export const AE = { ...ACCOUNT_EVENTS, ...APP_EVENTS, ...CONTENT_EVENTS, ...HABIT_EVENTS } as const
