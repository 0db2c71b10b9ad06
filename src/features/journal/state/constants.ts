import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** What leaves the stack once an entry is written or given up. */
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

/** Which entries a list holds. */
export const REFLECTION_TYPES_REQUESTS = {
  ALL: 'all',
  /** Answers to questions of the content. */
  INSTANT: 'instant',
  DAILY: 'daily',
  HABIT: 'habit',
  DELETED_HABIT: 'deleted_habit',
} as const
export type ReflectionFilter = (typeof REFLECTION_TYPES_REQUESTS)[keyof typeof REFLECTION_TYPES_REQUESTS]

/** Pictures of the life spheres; the last two are the button that adds one and a sphere of one's own. */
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
/** The id is the place in this list. */
export const SPHERES_LIST = [WORK, EDUCATION, FRIENDS, FAMILY, FOOD, EXERCISE, RELATIONSHIP, TRAVELING].map(
  (name, id) => ({ id, name }),
)
