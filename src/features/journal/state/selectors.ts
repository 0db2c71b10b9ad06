/*
 * Derives from the store what the journal and the habit sheets display. Records are turned into
 * views one at a time and then sorted per list, and both steps are memoised by object identity:
 * when one entry changes, its own view is rebuilt and the lists containing it are sorted again,
 * while the other views are reused. The remaining selectors choose the tabs and decide which
 * invitation a habit gets.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getHabitsWithDailyReflection } from '@/core/remote-config/selectors'
import { getUserHabit, getUserHabitId } from '@/features/habits/state/getters'
import { userHabitIsHabit, userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import {
  selectAllUserHabitsWithDataHabitsById,
  selectUserHabitsWithDataHabits,
} from '@/features/habits/state/selectors'
import { REFLECTION_TYPES, REFLECTION_TYPES_REQUESTS } from './constants'
import type { ReflectionList } from './reflection-lists'
import type { HabitReflectionQuestion, ReflectionRecord } from './records'
import { getHabitReflectionQuestions, getIdAnsweredQuestions, getReflections } from './slice'
import { getViewData, transformReflectionForView, type ReflectionView } from './views'

type HabitsById = Record<number, UserHabitMerged>

// Memoised in weak maps, so that the views of removed records are garbage-collected.

/** Returns the same view until the entry or its habit changes. */
const viewOf = weakMapMemoize((record: ReflectionRecord, userHabit: UserHabitMerged | null) =>
  transformReflectionForView(record, userHabit),
)

/**
 * Daily entries, answers and unknown habits all give `null`, never `undefined` or `false`, so
 * `viewOf` sees one and the same key for "no habit".
 */
const habitOf = ({ users_diary: diary }: ReflectionRecord, habits: HabitsById) =>
  (diary?.type === REFLECTION_TYPES.HABIT && habits[diary.user_habit_id ?? -1]) || null

/**
 * Entries with the same date are ordered by id, the higher first: for ids 12 and 15 the result is
 * 15 - 12 = 3, which puts 15 in front.
 */
function compareNewestFirst(one: ReflectionView, other: ReflectionView) {
  const [a, b] = [getViewData(one), getViewData(other)]
  return b.date.getTime() - a.date.getTime() || b.id - a.id
}

/**
 * Joins the pages from the highest number, the newest, down to 0. The final sort is stable, so
 * entries that tie in date and id keep this order. The memo relies on `list` being replaced, not
 * mutated, when an entry changes.
 */
const sortList = weakMapMemoize((list: NonNullable<ReflectionList['list']>, habits: HabitsById) =>
  Object.keys(list)
    .map(Number)
    .sort((a, b) => b - a)
    .flatMap(page => list[page].map(record => viewOf(record, habitOf(record, habits))))
    .sort(compareNewestFirst),
)

/**
 * One shared object for lists without pages. A new `{}` each time would be a new key for
 * `sortList`, which would then return a new empty array.
 */
const NO_PAGES = {}

/** The entries of every loaded list, by its key. */
export const selectReflections = createSelector(
  [getReflections, selectAllUserHabitsWithDataHabitsById],
  (lists, habits): Record<string, ReflectionView[]> =>
    Object.fromEntries(Object.entries(lists).map(([key, { list = NO_PAGES }]) => [key, sortList(list, habits)])),
)

const { ALL, INSTANT, DAILY, DELETED_HABIT } = REFLECTION_TYPES_REQUESTS

export type JournalTab =
  { id: typeof ALL | typeof INSTANT | typeof DAILY | typeof DELETED_HABIT; translate: string } | UserHabitMerged

const FIRST_TABS: JournalTab[] = [
  { id: ALL, translate: 'REFLECTION.LIST.ALL' },
  { id: INSTANT, translate: 'REFLECTION.LIST.INSIGHT_ANSWER' },
  { id: DAILY, translate: 'REFLECTION.LIST.DAILY_REFLECTION' },
]
const PASSED_TAB: JournalTab = { id: DELETED_HABIT, translate: 'REFLECTION.LIST.DELETED_HABIT' }

/** The tabs of the journal. */
export const selectorCategories = createSelector(
  [
    selectUserHabitsWithDataHabits,
    (_: AppState, { isAddPassedCategory }: { isAddPassedCategory: boolean }) => isAddPassedCategory,
  ],
  (habits, isAddPassedCategory): JournalTab[] => [
    ...FIRST_TABS,
    ...habits,
    ...(isAddPassedCategory ? [PASSED_TAB] : []),
  ],
)

type OfUserHabit = Parameters<typeof getUserHabitId>[1]

/** The question of a habit, unless the person has answered it. */
export function selectReflectionQuestion(state: AppState, of: OfUserHabit): HabitReflectionQuestion | null {
  // Custom habits without a catalogue id end up with `null` below.
  const habitId = getUserHabit(state, of)?.habit_id
  const question = habitId ? getHabitReflectionQuestions(state)[habitId] : undefined
  if (!habitId || !question) return null
  // Answers are remembered by `insight_id`, not by habit. If 31 was answered and the habit's
  // question is now 40, the new one is returned.
  return getIdAnsweredQuestions(state)[habitId]?.includes(question.insight_id) ? null : question
}

/** The type of the invitation on a habit's sheet. */
export function selectReflectionBadgeType(state: AppState, of: OfUserHabit) {
  // The order matters: an open question takes precedence over the kind of habit.
  if (selectReflectionQuestion(state, of)) return REFLECTION_TYPES.QUESTION
  const habit = getUserHabit(state, of)
  if (!habit) return REFLECTION_TYPES.HABIT
  const withDailyReflection = getHabitsWithDailyReflection(state)
  // The configured list mixes catalogue ids with the word `custom`, which stands for all custom
  // habits at once.
  const isDaily =
    withDailyReflection.includes(habit.habit_id as number) ||
    (habit.is_custom && withDailyReflection.includes('custom'))
  if (userHabitIsHabit(habit) && isDaily) return REFLECTION_TYPES.DAILY
  return userHabitIsRoutine(habit) ? REFLECTION_TYPES.ROUTINE : REFLECTION_TYPES.HABIT
}

export const selectIsDeletedHabit = (state: AppState, of: OfUserHabit) => Boolean(getUserHabit(state, of)?.is_deleted)
