import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { today, weekdayOf } from '@/core/dates/date'
import { getDay } from '@/features/courses/state/slice'
import { getActiveDay, selectActiveDayMoment, selectActiveDayWeek } from './calendar-selectors'
import { selectHasCatalogue, selectHasRoutines } from './catalogue-selectors'
import { getUserHabitId } from './getters'
import { ADD_HABIT_ID } from './habit-constants'
import type { UserHabitMerged } from './records'
import { selectNotDeletedUserHabits, selectUserHabitsWithDataHabits } from './selectors'

export type TodayHabit = UserHabitMerged & { isActiveDay: boolean }
/** The last item of the list, which adds a habit. */
type TodayAddItem = { id: typeof ADD_HABIT_ID }
export type TodayItem = TodayHabit | TodayAddItem

export const isTodayHabit = (item: TodayItem): item is TodayHabit => item.id !== ADD_HABIT_ID

const ADD_ITEM: TodayAddItem = { id: ADD_HABIT_ID }

const activeItems = new WeakMap<UserHabitMerged, TodayHabit>()
const restingItems = new WeakMap<UserHabitMerged, TodayHabit>()

/** Memoised, so that a habit's card doesn't re-render when another day or habit changes. */
function toItem(habit: UserHabitMerged, isActiveDay: boolean) {
  const items = isActiveDay ? activeItems : restingItems
  const item = items.get(habit) ?? { ...habit, isActiveDay }
  items.set(habit, item)
  return item
}

/**
 * The ids of the habits that were planned or done on a selected past day; null for other days and until it is loaded.
 * The habits themselves only have their current weekdays. Joined to a text, so that the selectors that use it don't
 * recompute at every check.
 */
function selectIdsOfPastDay(state: AppState) {
  const day = getActiveDay(state)
  const entries = day < today() ? getDay(state, day) : undefined
  return entries ? Object.keys(entries).join() : null
}

/** Whether Today would look as if there were no habits, or fewer, because something could not be loaded. */
export function selectAreHabitsMissing(state: AppState) {
  const { length } = selectNotDeletedUserHabits(state)
  const hasWholeCatalogue = selectHasCatalogue(state) && selectHasRoutines(state)
  const lacksCatalogue = !hasWholeCatalogue && selectUserHabitsWithDataHabits(state).length < length
  return lacksCatalogue || !(length || state.habits.areUserHabitsKnown)
}

/** Only the last item while habits are missing: none of the others may become current before all have come. */
export const selectUserHabitsToday = createSelector(
  [
    selectUserHabitsWithDataHabits,
    selectAreHabitsMissing,
    selectActiveDayMoment,
    selectActiveDayWeek,
    selectIdsOfPastDay,
  ],
  (habits, areMissing, day, weekday, idsOfPastDay): TodayItem[] => {
    if (areMissing) return [ADD_ITEM]
    const pastIds = idsOfPastDay?.split(',')
    return [
      ...habits
        .filter(habit => habit.mCreationDate <= day)
        .map(habit => toItem(habit, pastIds?.includes(String(habit.id)) ?? habit.repeat_days.includes(weekday))),
      ADD_ITEM,
    ]
  },
)

const selectTodayItemsById = createSelector(
  [selectUserHabitsToday],
  items => new Map(items.map(item => [item.id, item])),
)

export const selectCurrentUserHabitToday = (state: AppState, of: Parameters<typeof getUserHabitId>[1]) =>
  selectTodayItemsById(state).get(getUserHabitId(state, of) as TodayItem['id']) ?? null

/** The first habit that is planned for today, regardless of the selected day. */
export function selectFirstHabitIdOfToday(state: AppState) {
  const weekday = weekdayOf(today())
  return selectUserHabitsWithDataHabits(state).find(({ repeat_days }) => repeat_days.includes(weekday))?.id ?? null
}
