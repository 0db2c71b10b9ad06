import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** The routes of the wizard, removed from the stack when it is finished or closed. */
export const WIZARD_ROUTES: RouteName[] = [
  ROUTES.REFLECTION_SETTINGS_DAY,
  ROUTES.REFLECTION_SETTINGS_HABIT,
  ROUTES.REFLECTION_SELECT,
]

export const REFLECTION_CATEGORIES = { DIARY: 'diary', INSIGHT_ANSWER: 'insight_answer' } as const

export const REFLECTION_TYPES = {
  HABIT: 'habit',
  DAILY: 'daily',
  QUESTION: 'question',
  ROUTINE: 'routine',
} as const

/** The lists of entries. */
export const REFLECTION_TYPES_REQUESTS = {
  ALL: 'all',
  /** Answers to questions from Discover. */
  INSTANT: 'instant',
  DAILY: 'daily',
  HABIT: 'habit',
  DELETED_HABIT: 'deleted_habit',
} as const
export type ReflectionFilter = (typeof REFLECTION_TYPES_REQUESTS)[keyof typeof REFLECTION_TYPES_REQUESTS]

/** Icons of the life spheres. The last two are for the button that adds one and for custom spheres. */
export const ICONS_NAMES = {
  WORK: 'WORK',
  EDUCATION: 'EDUCATION',
  FRIENDS: 'FRIENDS',
  FAMILY: 'FAMILY',
  FOOD: 'FOOD',
  EXERCISE: 'EXERCISE',
  RELATIONSHIP: 'RELATIONSHIP',
  TRAVELING: 'TRAVELING',
  PLUS: 'PLUS',
  OTHER_ADDED: 'OTHER_ADDED',
} as const

const { WORK, EDUCATION, FRIENDS, FAMILY, FOOD, EXERCISE, RELATIONSHIP, TRAVELING } = ICONS_NAMES
/** The id of a sphere is its index in this list. */
export const SPHERES_LIST = [WORK, EDUCATION, FRIENDS, FAMILY, FOOD, EXERCISE, RELATIONSHIP, TRAVELING].map(
  (name, id) => ({ id, name }),
)
