/*
 * Turns the stored catalogue of habits or routines into tabs and pages for the select screen. Both
 * arrays have the same order and length, so one index serves both.
 */
import { useMemo } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import {
  selectSortedHabitsForSelect,
  selectSortedRoutinesForSelect,
  selectSortedTopHabitsForSelect,
  selectSortedTopRoutinesForSelect,
} from '../../state/catalogue-selectors'
import { getCategories } from '../../state/getters'

/**
 * Shares the id space of the categories, so no category may have this id.
 */
export const TOP_CATEGORY_ID = -1
const TOP_CATEGORY = { id: TOP_CATEGORY_ID, translate: 'HABIT_SELECT.TOP' }

/** The tabs with their pages: first the top habits, then every category that isn't empty. */
export function useCatalogue(isRoutines: boolean) {
  const categories = useAppSelector(getCategories)
  const top = useAppSelector(isRoutines ? selectSortedTopRoutinesForSelect : selectSortedTopHabitsForSelect)
  const byCategory = useAppSelector(isRoutines ? selectSortedRoutinesForSelect : selectSortedHabitsForSelect)
  return useMemo(() => {
    // Drops missing and empty lists alike: with habits only in 1 and 2, the tab ids are -1, 1, 2.
    const filled = categories.filter(({ id }) => byCategory[id]?.length)
    return {
      tabs: [TOP_CATEGORY, ...filled.map(({ id, title }) => ({ id, name: title }))],
      pages: [top, ...filled.map(({ id }) => byCategory[id])],
    }
  }, [categories, top, byCategory])
}
