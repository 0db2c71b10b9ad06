/*
 * Derives lists and lookups of user habits through a chain of memoised selectors: the stored
 * records become an array, the array is joined with the catalogue, and the joined list is indexed
 * by id or reduced to the habits that are not deleted. Lookups of a single habit read that index,
 * so they give null while its catalogue record is absent. The first id and the existence checks
 * use the unjoined records and work without the catalogue.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { selectTodayMoment } from './calendar-selectors'
import { getCustomIcons, getHabits, getRoutines, getUserHabitId, getUserHabits } from './getters'
import { joinHabit } from './joined-habits'
import type { UserHabitMerged } from './records'

/** User habits by ascending id, which is also their order on Today. */
const selectArrayUserHabits = createSelector([getUserHabits], habits => Object.values(habits))

export const selectNotDeletedUserHabits = createSelector([selectArrayUserHabits], habits =>
  habits.filter(habit => !habit.is_deleted),
)

/**
 * Drops habits whose hook is null or an empty string, since both are falsy.
 */
export const selectUserHabitsWithHook = createSelector([selectNotDeletedUserHabits], habits =>
  habits.filter(habit => habit.habit_hook_text),
)

/** User habits joined with the catalogue, including deleted ones. Omits those without a catalogue record. */
export const selectAllUserHabitsWithDataHabits = createSelector(
  [selectArrayUserHabits, getHabits, getRoutines, getCustomIcons],
  (userHabits, habits, routines, icons) =>
    userHabits
      .map(habit => joinHabit(habit, { habits, routines, icons }))
      .filter((habit): habit is UserHabitMerged => habit !== null),
)

export const selectAllUserHabitsWithDataHabitsById = createSelector(
  [selectAllUserHabitsWithDataHabits],
  habits => Object.fromEntries(habits.map(habit => [habit.id, habit])) as Record<number, UserHabitMerged>,
)

/**
 * Shorter than `selectNotDeletedUserHabits` when catalogue records are absent.
 * `selectAreHabitsMissing` compares the two lengths to notice that.
 */
export const selectUserHabitsWithDataHabits = createSelector([selectAllUserHabitsWithDataHabits], habits =>
  habits.filter(habit => !habit.is_deleted),
)

type OfUserHabit = Parameters<typeof getUserHabitId>[1]

export const selectUserHabitEvenDeleted = (state: AppState, of: OfUserHabit): UserHabitMerged | null =>
  selectAllUserHabitsWithDataHabitsById(state)[Number(getUserHabitId(state, of))] ?? null

/**
 * Gives null for a deleted habit as well as for an unknown one; use `selectUserHabitEvenDeleted`
 * where the two must differ.
 */
export function selectUserHabit(state: AppState, of: OfUserHabit) {
  const habit = selectUserHabitEvenDeleted(state, of)
  return habit?.is_deleted ? null : habit
}

export const selectUserHabitName = (state: AppState, of: OfUserHabit) => selectUserHabit(state, of)?.name ?? ''

export const selectFirstHabitId = (state: AppState) => selectNotDeletedUserHabits(state)[0]?.id ?? null

/**
 * Keeps the earlier of two habits at each step; on a tie the one with the lower id stays. Falls
 * back to today if there are no joined habits.
 */
export const selectDateCreationFirstHabit = createSelector(
  [selectUserHabitsWithDataHabits, selectTodayMoment],
  (habits, today) =>
    habits.reduce<UserHabitMerged | null>(
      (first, habit) => (first && first.mCreationDatetime <= habit.mCreationDatetime ? first : habit),
      null,
    )?.mCreationDate ?? today,
)

/** Deleted habits count too. */
export const selectHasNeverHadHabit = (state: AppState) => selectArrayUserHabits(state).length === 0

export const selectHabitHasUserHabit = (state: AppState, { habitId }: { habitId: number }) =>
  selectNotDeletedUserHabits(state).some(habit => habit.habit_id === habitId)
