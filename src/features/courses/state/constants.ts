export const TYPES_PAGES = {
  COURSE_ARTICLE: 'course_article',
  SELECTOR: 'selector',
  SELECTOR_RESULT: 'selector_result',
  INFOGRAPHIC: 'infographic',
  BONUS_ARTICLE: 'bonus_article',
  EXERCISE_COMPLETE: 'exercise_complete',
  MODULE_COMPLETE: 'module_complete',
  LETTER: 'letter',
  REMINDER: 'reminder',
  HABIT_REMINDER: 'habit_reminder',
  TRANSITION: 'transition',
  VIDEO: 'video',
  ANIMATION: 'animation',
  SHARE_BONUS: 'share_bonus',
  FORM_SINGLE: 'form_single',
  FORM_MULTIPLE: 'form_multiple',
  LOADER: 'loader',
  COURSE_COMPLETE: 'course_complete',
  COURSE_COMPLETE_INVESTMENT: 'course_complete_investment',
  BONUS_QUIZ: 'bonus_quiz',
  WEEK_DAYS: 'week_days',
  PICKER: 'picker',
} as const

/** The setting that a chapter configures. A missing type means "default": a chapter to read. */
export const TYPES_CHAPTER = {
  DEFAULT: 'default',
  MOTIVATIONS: 'motivations',
  SMALL_STEPS: 'small_steps',
  HABIT_HOOK: 'habit_hook',
  INTENTION: 'intention',
  REWARD: 'reward',
} as const
export type TypeChapter = (typeof TYPES_CHAPTER)[keyof typeof TYPES_CHAPTER]

/** Short chapters have no transition pages and can be required; then their pages can't be skipped. */
export const VARIANTS_CHAPTER = { DEFAULT: 'default', SHORT: 'short' } as const
export type VariantChapter = (typeof VARIANTS_CHAPTER)[keyof typeof VARIANTS_CHAPTER]

/** Which setting of the habit a page reads and writes. */
export const TYPES_SETTINGS = {
  SMALL_STEPS: 'small_steps',
  HABIT_HOOK: 'habit_hook',
  INTENTION_DAYS: 'intention_days',
  INTENTION_TIME: 'intention_time',
  INTENTION_LOCATION: 'intention_location',
  INTENTION_REMINDER: 'intention_reminder',
  REWARD: 'reward',
} as const
export type TypeSettings = (typeof TYPES_SETTINGS)[keyof typeof TYPES_SETTINGS]

export const TYPES_PICKER = { TIME: 'time', UNITS: 'units' } as const
export type TypePicker = (typeof TYPES_PICKER)[keyof typeof TYPES_PICKER]

/** After the first and after the second chapter of a module. */
export type TypeTransition = 'STEP_1' | 'STEP_2'

/** Blocks that the player may omit: a reminder that is already on, and the module's end when opened from settings. */
export const TYPES_BLOCKS = { REMINDER: 'reminder', MODULE_COMPLETE: 'module_complete' } as const
export type TypeBlock = (typeof TYPES_BLOCKS)[keyof typeof TYPES_BLOCKS]

/** Download status of a chapter's files. A missing entry means NONE. */
export const STATUS_LOADING_CHAPTER = { NONE: 'NONE', IN_PROCESS: 'IN_PROCESS', DONE: 'DONE' } as const
export type StatusLoadingChapter = (typeof STATUS_LOADING_CHAPTER)[keyof typeof STATUS_LOADING_CHAPTER]

export const TYPES_CHAPTER_LOADING = { CURRENT: 'CURRENT', NEXT: 'NEXT', ALL: 'ALL' } as const
export type TypeChapterLoading = (typeof TYPES_CHAPTER_LOADING)[keyof typeof TYPES_CHAPTER_LOADING]

export const COLORS_CONTROLS = { WHITE: 'white', BROWN: 'brown' } as const
export type ColorControls = (typeof COLORS_CONTROLS)[keyof typeof COLORS_CONTROLS]

export const STEPS_UNITS = [
  'minute',
  'hour',
  'glass',
  'piece',
  'step',
  'goal',
  'task',
  'kind_word',
  'mile',
  'kilometer',
  'kcal',
  'pound',
  'kilogram',
  'page',
  'currency_unit',
] as const
export type StepsUnit = (typeof STEPS_UNITS)[number]
