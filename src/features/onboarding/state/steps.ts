/** The values are persisted. */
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
/** Personal details after the plan. */
export const FLOW_B: OnboardingStep[] = [WELCOME, ...PLAN, ...PERSONAL, NOTIFICATION, MESSAGE]

export const PERSONAL_INFO_PLACE = { BEGINNING: 'beginning', END: 'end' } as const
/** When people sign up. Any other value: not during the onboarding. */
export const AUTH_PLACE = { BEFORE: 'before', INSIDE: 'inside', AFTER: 'after' } as const

/** The next item; the first one if the given item isn't in the list, null at the end. */
export function getNext<Item>(list: readonly Item[], item?: Item | null): Item | null {
  return list[list.indexOf(item as Item) + 1] ?? null
}
