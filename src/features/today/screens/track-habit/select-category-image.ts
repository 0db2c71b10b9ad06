/*
 * Follows ids through the store, from the user habit to its habit or routine record and on to the
 * category that holds the picture. A missing link gives null instead of an error.
 */
import { createSelectorByKey } from '@/core/store/selector-by-key'
import {
  findHabit,
  getCategories,
  getHabits,
  getRoutines,
  getUserHabit,
  getUserHabitId,
} from '@/features/habits/state/getters'
import { userHabitIsHabit } from '@/features/habits/state/predicates'

/** URL of the picture of a habit's category; null for custom habits. */
export const selectCategoryImageByUserHabitId = createSelectorByKey(
  getUserHabitId,
  getUserHabit,
  getHabits,
  getRoutines,
  getCategories,
  (userHabit, habits, routines, categories): string | null => {
    if (!userHabit) return null
    const record = findHabit(userHabitIsHabit(userHabit) ? habits : routines, userHabit.habit_id)
    // Without a record the search compares ids with undefined, finds no category and ends in null.
    return categories.find(({ id }) => id === record?.category_id)?.tracking_image ?? null
  },
)
