/** The id is what is stored and compared. */
export const ONBOARDING_STEPS = {
  WELCOME: 'WELCOME',
  NAME: 'ADD_NAME',
  GENDER: 'GENDER',
  YEARS: 'YEARS',
  SUPPORT: 'SUPPORT',
  QUESTIONS: 'QUESTIONS',
  PROGRAM: 'PROGRAM',
  MAGIC: 'MAGIC',
  LANDING: 'LANDING',
  NOTIFICATION: 'NOTIFICATION',
  MESSAGE: 'MESSAGE',
} as const
export type OnboardingStep = (typeof ONBOARDING_STEPS)[keyof typeof ONBOARDING_STEPS]

const { WELCOME, NAME, GENDER, YEARS, SUPPORT, QUESTIONS, PROGRAM, MAGIC, LANDING, NOTIFICATION, MESSAGE } =
  ONBOARDING_STEPS
const PERSONAL = [NAME, GENDER, YEARS]
const PLAN = [SUPPORT, QUESTIONS, PROGRAM, MAGIC, LANDING]

/** Personal details first. */
export const FLOW_A: OnboardingStep[] = [WELCOME, ...PERSONAL, ...PLAN, NOTIFICATION, MESSAGE]
/** Personal details once the plan has been shown. */
export const FLOW_B: OnboardingStep[] = [WELCOME, ...PLAN, ...PERSONAL, NOTIFICATION, MESSAGE]

export const PERSONAL_INFO_PLACE = { BEGINNING: 'beginning', END: 'end' } as const
/** Where people sign up. Any other value: nowhere in the onboarding. */
export const AUTH_PLACE = { BEFORE: 'before', INSIDE: 'inside', AFTER: 'after' } as const

/** The item after the given one, the first one if that is not in the list, null at the end. */
export function getNext<Item>(list: readonly Item[], item?: Item | null): Item | null {
  return list[list.indexOf(item as Item) + 1] ?? null
}
