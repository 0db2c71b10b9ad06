import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { daysBetween, today } from '@/core/dates/date'
import { getSecondHabitOrRoutineId } from '@/core/remote-config/selectors'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import {
  findHabit,
  getCategories,
  getHabits,
  getLastGenerateDateForTopRoutines,
  getNewHabits,
  getNewRoutines,
  getOnboardingHabits,
  getRoutines,
  getTopHabits,
  getTopRoutines,
} from './getters'
import type { NewBadges } from './new-badges'
import type { CatalogueHabit, HabitsByCategory } from './records'
import { getFirstHabitOrRoutineIdByCategory } from './remote-parameters'
import { selectNotDeletedUserHabits } from './selectors'

const selectHabitsList = createSelector([getCategories, getHabits], (categories, habits) =>
  categories.flatMap(({ id }) => habits[id] ?? []),
)

export const selectHasCatalogue = (state: AppState) => selectHabitsList(state).length > 0
export const selectHasRoutines = (state: AppState) => Object.keys(getRoutines(state)).length > 0

/** In the order of the catalogue. */
export const selectOnboardingHabits = createSelector([selectHabitsList, getOnboardingHabits], (habits, ids) =>
  habits.filter(({ id }) => ids.includes(id)),
)

const findHabitOrRoutine = ({ habits }: AppState, id: number | null | undefined) =>
  findHabit(habits.habits, id) ?? findHabit(habits.routines, id)

export const selectFirstHabitOrRoutine = (state: AppState) =>
  findHabitOrRoutine(state, getFirstHabitOrRoutineIdByCategory(state))

/** The proposed second habit. If the person has it already, the first one of the catalogue that is new to them. */
export function selectSecondHabitOrRoutine(state: AppState) {
  const taken = selectNotDeletedUserHabits(state).map(({ habit_id }) => habit_id)
  const choices = [findHabitOrRoutine(state, getSecondHabitOrRoutineId(state)), ...selectHabitsList(state)]
  return choices.find(habit => habit && !taken.includes(habit.id)) ?? null
}

const FALLBACK_CATEGORY = 'Mental Health'

const getParameterCategoryId = (_: AppState, { categoryId }: { categoryId?: number | null }) => categoryId ?? -1

/** A random routine per category, which stays the same until the catalogue changes. */
export const selectSuggestedRoutineByCategoryId = createSelectorByKey(
  getParameterCategoryId,
  getRoutines,
  getCategories,
  getParameterCategoryId,
  (routines, categories, categoryId): CatalogueHabit | null => {
    const fallback = categories.find(({ title }) => title === FALLBACK_CATEGORY)
    const own = routines[categoryId]
    const choice = own?.length ? own : fallback && routines[fallback.id]
    return choice?.[Math.floor(Math.random() * choice.length)] ?? null
  },
)

// Lists to choose from

/** Sorts habits with a "new" badge first. */
const newFirst = (habits: CatalogueHabit[], badges: NewBadges) => [
  ...habits.filter(({ id }) => id in badges),
  ...habits.filter(({ id }) => !(id in badges)),
]

const sortCategories = (byCategory: HabitsByCategory, badges: NewBadges): HabitsByCategory =>
  Object.fromEntries(Object.entries(byCategory).map(([id, habits]) => [id, newFirst(habits, badges)]))

export const selectSortedHabitsForSelect = createSelector([getHabits, getNewHabits], sortCategories)
export const selectSortedRoutinesForSelect = createSelector([getRoutines, getNewRoutines], sortCategories)

const findAll = (ids: number[], byCategory: HabitsByCategory) =>
  ids.map(id => findHabit(byCategory, id)).filter(habit => habit !== null)

export const selectTopHabits = createSelector([getTopHabits, getHabits], findAll)
const selectTopRoutines = createSelector([getTopRoutines, getRoutines], findAll)
export const selectSortedTopHabitsForSelect = createSelector([selectTopHabits, getNewHabits], newFirst)
export const selectSortedTopRoutinesForSelect = createSelector([selectTopRoutines, getNewRoutines], newFirst)

/** Rotates the list: each day the last item becomes the first. */
export function rotateByDays(ids: number[], days: number) {
  const count = ids.length && days % ids.length
  return count ? [...ids.slice(-count), ...ids.slice(0, -count)] : ids
}

const getDaysOfTopRoutines = (state: AppState) => {
  const since = getLastGenerateDateForTopRoutines(state)
  return since ? Math.max(0, daysBetween(since, today())) : 0
}

const selectSortedTopRoutinesIds = createSelector([getTopRoutines, getDaysOfTopRoutines], rotateByDays)
/** The row of routines in Discover. */
export const selectSortedTopRoutines = createSelector([selectSortedTopRoutinesIds, getRoutines], findAll)
