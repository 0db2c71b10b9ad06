import { createSelector } from '@reduxjs/toolkit'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getUserHabit, getUserHabitId, getVisualMotivationPics } from '@/features/habits/state/getters'

/** The pictures that can be chosen. Deleted ones are only shown where they are in use. */
export const selectVisualMotivationPics = createSelector([getVisualMotivationPics], pictures =>
  pictures.filter(({ is_deleted }) => !is_deleted),
)

/** The picture that the person has chosen for a habit. */
export const selectVisualizationForHabit = createSelectorByKey(
  getUserHabitId,
  getVisualMotivationPics,
  getUserHabit,
  (pictures, habit) => pictures.find(({ id }) => id === habit?.visual_motivation_id) ?? null,
)
