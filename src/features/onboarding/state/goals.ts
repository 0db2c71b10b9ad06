/** The goals of each category, in display order. */
export const GOALS_BY_CATEGORY = {
  PHYSICAL: ['ENERGY_LEVELS', 'PHYSICAL_STRENGTH', 'ENDURANCE', 'WEIGHT', 'FLEXIBILITY', 'IMMUNITY'],
  MENTAL: ['FOCUS', 'CALM', 'SLEEP', 'PRODUCTIVITY', 'STRESS_RESILIENCE', 'SELF_ESTEEM'],
} as const

export type OnboardingCategory = keyof typeof GOALS_BY_CATEGORY
export type Goal = (typeof GOALS_BY_CATEGORY)[OnboardingCategory][number]
