/*
 * Answers questions that span the courses of all the user's habits: which are unfinished, which
 * one to open, which finished one to announce, and whether a type of chapter was completed.
 * Modules are found by a habit's course id and version, and completions by the habit's id within
 * the module. The selectors built with `createSelector` keep their result while their inputs stay
 * the same; the plain functions compute anew on each call.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getUserHabitId } from '@/features/habits/state/getters'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectUserHabitsWithDataHabits } from '@/features/habits/state/selectors'
import { isModuleCompletedBy } from './completions'
import type { TypeChapter } from './constants'
import { selectDidStartedCourse } from './journey-selectors'
import type { CourseModule, CourseModules } from './records'
import { getCoursesModules, getHabitsCourseInfo, type OfUserHabit } from './slice'

/**
 * Undefined if the store has no modules for that course or version, so callers have to chain with
 * `?.`.
 */
const modulesOf = (courses: CourseModules, habit: UserHabitMerged): CourseModule[] | undefined =>
  courses[habit.base_course_id]?.[habit.base_course_version]

/** The other habits with an unfinished course. */
export const selectHabitsWithActiveCourses = (state: AppState, of: OfUserHabit) =>
  selectUserHabitsWithDataHabits(state).filter(
    habit =>
      habit.id !== getUserHabitId(state, of) &&
      selectDidStartedCourse(state, { userHabitId: habit.id }) &&
      modulesOf(getCoursesModules(state), habit)?.some(module => !isModuleCompletedBy(module, habit.id)),
  )

/**
 * The habit that the course reminder opens: the one whose unfinished course was started first, or else the first with a
 * course to begin. Undefined if every course is finished.
 */
export function selectHabitForNavigateToCourse(state: AppState): UserHabitMerged | undefined {
  // The empty string stands for "not started". It is falsy, so `filter(startOf)` below drops those
  // habits, and it can't win the comparison as the smallest value.
  const startOf = ({ id }: UserHabitMerged) => selectDidStartedCourse(state, { userHabitId: id }) || ''
  const unfinished = selectUserHabitsWithDataHabits(state).filter(habit => {
    // The last module alone decides here whether the course is finished; the selectors above and
    // below look at all its modules.
    const last = modulesOf(getCoursesModules(state), habit)?.at(-1)
    return !(last && isModuleCompletedBy(last, habit.id))
  })
  const started = unfinished.filter(startOf)
  // Finds the smallest start value, and `<` keeps the earlier habit on a tie: starts of "b", "a",
  // "a" pick the second habit. The check of the length matters, because `reduce` without an
  // initial value throws on an empty array.
  return started.length
    ? started.reduce((first, habit) => (startOf(habit) < startOf(first) ? habit : first))
    : unfinished[0]
}

/** The first habit with a finished course that wasn't announced yet. */
export const selectCourseForReadInstruction = createSelector(
  [selectUserHabitsWithDataHabits, getCoursesModules, getHabitsCourseInfo],
  (habits, courses, infos) =>
    habits.find(
      habit =>
        !infos[habit.id]?.didReadInstruction &&
        modulesOf(courses, habit)?.every(module => isModuleCompletedBy(module, habit.id)),
    )?.id ?? null,
)

/**
 * Joins all versions of all courses into one list. Being memoized, it returns the same array until
 * the courses change, which lets the selectors built on it keep their results too.
 */
const selectAllModulesToArr = createSelector([getCoursesModules], courses =>
  Object.values(courses).flatMap(versions => Object.values(versions).flat()),
)

type OfType = { chapterType: TypeChapter }
const getChapterType = (_: AppState, { chapterType }: OfType) => chapterType

/**
 * The cast only widens the parameters to match the key selector; the list of modules itself
 * doesn't depend on the type.
 */
const selectChapterIdByTypeArr = createSelectorByKey(
  getChapterType,
  selectAllModulesToArr as (state: AppState, of: OfType) => CourseModule[],
  getChapterType,
  (modules, chapterType) =>
    modules.flatMap(({ chapters }) => chapters.filter(({ type }) => type === chapterType).map(({ id }) => id)),
)

/** Chapters that were completed for any habit. */
const selectIdCompletedChapters = createSelector([selectAllModulesToArr], modules => [
  ...new Set(
    modules.flatMap(({ chapter_completions }) => Object.values(chapter_completions).flatMap(Object.keys).map(Number)),
  ),
])

/**
 * One completed chapter of the type is enough, whichever habit it was completed for. The completed
 * ids were turned from object keys into numbers, without which `includes` would never match. A
 * type without chapters gives false.
 */
export const selectIsCompletedChapterByType = (state: AppState, of: OfType) => {
  const completed = selectIdCompletedChapters(state)
  return selectChapterIdByTypeArr(state, of).some(id => completed.includes(id))
}
