/*
 * Builds the fixed list of question screens once and filters it by two remote switches. The order
 * is kept, and the selector returns the same array until a switch changes.
 */
import { createSelector } from '@reduxjs/toolkit'
import { getOnbSkipMeans, getOnbSkipQuestions } from '@/core/remote-config/selectors'

const QUESTION_SCREEN_TYPES = {
  HABIT_CATEGORIES: 'HABIT_CATEGORIES',
  REFLECTION_RATING: 'REFLECTION_RATING',
  GOALS: 'GOALS',
  VARIANTS_LIST: 'VARIANTS_LIST',
  MOTIVATIONS: 'MOTIVATIONS',
} as const
export type QuestionScreenType = keyof typeof QUESTION_SCREEN_TYPES

export type VariantsParams = { id: string; answers: string[]; screenNumber: number }
type OnboardingQuestion = { screenType: QuestionScreenType; params?: VariantsParams }

/**
 * Leaves the `params` key out instead of setting it to undefined.
 */
const toScreenObject = (screenType: QuestionScreenType, params?: VariantsParams): OnboardingQuestion =>
  params ? { screenType, params } : { screenType }

const T = QUESTION_SCREEN_TYPES
const VARIANT_IDS = ['FIRST', 'SECOND', 'THIRD', 'FOURTH', 'FIFTH', 'SIXTH']

/**
 * Ten screens in all: three, then six lists of variants, then the motivations. Without variants
 * four remain, and without motivations too, three. `screenNumber` counts the variants only, so
 * FIRST has number 1 although its index in the full list is 3.
 */
const ONBOARDING_QUESTIONS: OnboardingQuestion[] = [
  toScreenObject(T.HABIT_CATEGORIES),
  toScreenObject(T.REFLECTION_RATING),
  toScreenObject(T.GOALS),
  ...VARIANT_IDS.map((id, i) =>
    toScreenObject(T.VARIANTS_LIST, { id, answers: ['GOOD', 'NORMAL', 'BAD'], screenNumber: i + 1 }),
  ),
  toScreenObject(T.MOTIVATIONS),
]

/** The questions of the onboarding, one screen each. */
export const selectQuestionsFlow = createSelector(
  [getOnbSkipQuestions, getOnbSkipMeans],
  (skipsVariants, skipsMotivations) =>
    ONBOARDING_QUESTIONS.filter(
      ({ screenType }) =>
        !(skipsVariants && screenType === T.VARIANTS_LIST) && !(skipsMotivations && screenType === T.MOTIVATIONS),
    ),
)
