import type { ComponentType } from 'react'
import type { QuestionScreenType, VariantsParams } from '../../../state/questions'
import { Goals } from './Goals'
import { HabitCategories } from './HabitCategories'
import { Motivations } from './Motivations'
import { ReflectionRating } from './ReflectionRating'
import type { QuestionProps } from './types'
import { VariantList } from './VariantList'

/** The screen of each question type. Some take parameters, which the list of questions provides. */
export const QUESTION_SCREENS = {
  HABIT_CATEGORIES: HabitCategories,
  REFLECTION_RATING: ReflectionRating,
  GOALS: Goals,
  VARIANTS_LIST: VariantList,
  MOTIVATIONS: Motivations,
} as Record<QuestionScreenType, ComponentType<QuestionProps & Partial<VariantsParams>>>
