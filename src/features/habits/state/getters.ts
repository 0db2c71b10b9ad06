/*
 * Reads the habits part of the state, for use by selectors and thunks. The first group returns
 * stored values as they are, so a result keeps its identity until the store replaces it. The
 * functions further down look up single records: catalogue habits and routines are searched
 * through their categories, while user habits are found directly by id. A missing record gives
 * null, and deleted user habits are still found.
 */
import type { AppState } from '@/app/store/state'
import { TYPES_HABIT } from './habit-constants'
import type { CatalogueHabit, HabitsByCategory, HabitType } from './records'

export const getUserHabits = (state: AppState) => state.habits.userHabits
export const getCategories = (state: AppState) => state.habits.categories
export const getHabits = (state: AppState) => state.habits.habits
export const getRoutines = (state: AppState) => state.habits.routines
export const getOnboardingHabits = (state: AppState) => state.habits.onboardingHabits
export const getNewHabits = (state: AppState) => state.habits.newHabits
export const getNewRoutines = (state: AppState) => state.habits.newRoutines
export const getTopHabits = (state: AppState) => state.habits.topHabits
export const getTopRoutines = (state: AppState) => state.habits.topRoutines
export const getUserHabitDraft = (state: AppState) => state.habits.userHabitDraft
export const getCustomIcons = (state: AppState) => state.habits.customIcons
export const getIdHabitForChoice = (state: AppState) => state.habits.idHabitForChoice
export const getIsWithAnimation = (state: AppState) => state.habits.withAnimation
export const getVisualMotivationPics = (state: AppState) => state.habits.visualMotivationPics
export const getLastGenerateDateForTopRoutines = (state: AppState) => state.habits.lastGenerateDateForTopRoutines
export const getCountFullCompletions = (state: AppState) => state.habits.countFullCompletions
export const getBaseCourseVersionForTest = (state: AppState) => state.habits.baseCourseVersionForTest

type OfUserHabit = { userHabitId?: number | string | null }

/**
 * Gives selectors that are kept per habit a key even without an id: null and undefined become -1,
 * while 0 stays 0. A string isn't converted here, unlike in getUserHabit.
 */
export const getUserHabitId = (_: AppState, { userHabitId }: OfUserHabit) => userHabitId ?? -1

/** Finds a habit in the catalogue. Searches categories by ascending id. */
export function findHabit(byCategory: HabitsByCategory, id: number | null | undefined): CatalogueHabit | null {
  for (const category in byCategory) {
    // The comparison is strict, so the id must be a number; "7" doesn't find 7. A record that is
    // listed in several categories is taken from the first one.
    const found = byCategory[category].find(habit => habit.id === id)
    if (found) return found
  }
  return null
}

export const getHabit = (state: AppState, { habitId }: { habitId: number | null }) =>
  findHabit(getHabits(state), habitId)
export const getRoutine = (state: AppState, { routineId }: { routineId: number | null }) =>
  findHabit(getRoutines(state), routineId)
/** The user habit as received from the back end, even if deleted. */
export const getUserHabit = (state: AppState, { userHabitId }: OfUserHabit) =>
  getUserHabits(state)[Number(userHabitId ?? -1)] ?? null

/**
 * Deleted habits stay in the store with a mark, so they have to be left out: one live and one
 * deleted habit give false.
 */
export const getHasMoreThanOneHabit = (state: AppState) =>
  Object.values(getUserHabits(state)).filter(habit => !habit.is_deleted).length > 1

/**
 * New items are records keyed by id, where being present is enough and the value doesn't matter.
 * Any type other than habit is looked up among the routines.
 */
export const getIsNewHabitRoutine = (state: AppState, item: { habitId: number; habitType: HabitType }) =>
  item.habitId in (item.habitType === TYPES_HABIT.HABIT ? getNewHabits(state) : getNewRoutines(state))
/**
 * Top items, in contrast, are plain lists of ids.
 */
export const getIsTopHabitRoutine = (state: AppState, item: { habitId: number; habitType: HabitType }) =>
  (item.habitType === TYPES_HABIT.HABIT ? getTopHabits(state) : getTopRoutines(state)).includes(item.habitId)
