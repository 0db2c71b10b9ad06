import type { AppState } from '@/app/store/state'
import { EMPTY_ARR, EMPTY_OBJ } from '@/core/store/empty'
import { getUserHabit } from '@/features/habits/state/getters'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'
import { chaptersCompletedIn, isModuleCompletedBy } from './completions'
import { VARIANTS_CHAPTER } from './constants'
import type { ChapterCompletion, CourseChapter, CourseModule, ModuleData, ModuleSummary } from './records'
import { getModulesData, type OfUserHabit } from './slice'

/** Identifies the position of a user habit in its course. `idModule` overrides the current module. */
export type InCourse = OfUserHabit & { idModule?: number | null }

const idOf = ({ userHabitId }: OfUserHabit) => (typeof userHabitId === 'number' ? userHabitId : -1)

/** The modules of a habit's course, in the order of the course. */
export const getModules = (state: AppState, of: OfUserHabit): CourseModule[] => {
  const habit = getUserHabit(state, { userHabitId: idOf(of) })
  return (habit && state.courses.modules[habit.base_course_id]?.[habit.base_course_version]) ?? EMPTY_ARR
}

export const getCountModules = (state: AppState, of: OfUserHabit) => getModules(state, of).length

/** Index of the given module, or of the first one that the habit hasn't completed, or of the last one. */
const selectCurrentModuleIndex = (state: AppState, of: InCourse) => {
  const modules = getModules(state, of)
  const given = of.idModule ? modules.findIndex(({ id }) => id === of.idModule) : -1
  if (given >= 0) return given
  const open = modules.findIndex(module => !isModuleCompletedBy(module, idOf(of)))
  return open >= 0 ? open : modules.length - 1
}

const selectCurrentModule = (state: AppState, of: InCourse): CourseModule | undefined =>
  getModules(state, of)[selectCurrentModuleIndex(state, of)]

export const selectCurrentModuleId = (state: AppState, of: InCourse) =>
  of.idModule || (selectCurrentModule(state, of)?.id ?? null)

/** Undefined while it isn't loaded. */
export const selectCurrentModuleData = (state: AppState, of: InCourse): ModuleData | undefined =>
  getModulesData(state)[selectCurrentModuleId(state, of) ?? -1]

/** Available without the pages of the module. */
export const selectCurrentModuleSummary = (state: AppState, of: InCourse): ModuleSummary | undefined =>
  state.courses.moduleSummaries[selectCurrentModuleId(state, of) ?? -1]

const selectNextModuleIndex = (state: AppState, of: InCourse) => selectCurrentModuleIndex(state, of) + 1

const selectNextModule = (state: AppState, of: InCourse): CourseModule | undefined =>
  getModules(state, of)[selectNextModuleIndex(state, of)]

export const selectNextModuleId = (state: AppState, of: InCourse) => selectNextModule(state, of)?.id ?? null

/** False if the modules aren't loaded, because the end of the course is unknown. */
export const selectIsLastModule = (state: AppState, of: InCourse) => {
  const count = getCountModules(state, of)
  return count > 0 && selectCurrentModuleIndex(state, of) === count - 1
}

export const selectChapterCompletionsForCurrentModule = (
  state: AppState,
  of: InCourse,
): Record<number, ChapterCompletion> => {
  const module = selectCurrentModule(state, of)
  return (module && chaptersCompletedIn(module, idOf(of))) ?? EMPTY_OBJ
}

/** Number of the first open chapter: later ones may be completed early, from the settings. Null if none is left. */
export const selectActiveChapterNumber = (state: AppState, of: InCourse) => {
  const module = selectCurrentModule(state, of)
  if (!module) return 1
  const completed = selectChapterCompletionsForCurrentModule(state, of)
  return module.chapters.find(({ id }) => !(id in completed))?.chapter_number ?? null
}

export const selectIsModuleCompleted = (state: AppState, of: OfUserHabit) => {
  const module = selectCurrentModule(state, of)
  return !!module && isModuleCompletedBy(module, idOf(of))
}

/** Whether completing this chapter also completes the current module. */
export const selectIsNeedMarkModuleAsCompleted = (
  state: AppState,
  { chapter, ...of }: OfUserHabit & { chapter: Pick<CourseChapter, 'id' | 'module_id'> },
) => {
  const module = selectCurrentModule(state, of)
  if (module?.id !== chapter.module_id || isModuleCompletedBy(module, idOf(of))) return false
  const completed = selectChapterCompletionsForCurrentModule(state, of)
  // After a failed request the chapter may be completed but not its module.
  return module.chapters.every(({ id }) => id === chapter.id || id in completed)
}

/** Required short chapters can't be skipped. */
export const selectIsRenderSkipButton = (state: AppState, of: InCourse & { numberChapter: number }) => {
  const chapters = selectCurrentModuleData(state, of)?.chapters ?? []
  const chapter = chapters.find(({ chapter_number }) => chapter_number === of.numberChapter)
  const required = getRequireChaptersCount(getUserHabit(state, { userHabitId: idOf(of) }))
  return !(chapter?.variant === VARIANTS_CHAPTER.SHORT && of.numberChapter <= required)
}
