import type { AppState } from '@/app/store/state'
import { EMPTY_ARR } from '@/core/store/empty'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getUserHabit, getUserHabitId } from '@/features/habits/state/getters'
import { chaptersCompletedIn, isModuleCompletedBy } from './completions'
import { TYPES_CHAPTER, type TypeChapter } from './constants'
import { getModules } from './position-selectors'
import type { JourneyModule } from './records'
import { getHabitProgress, getJourneyData, type OfUserHabit } from './slice'

/** The day on which each chapter was completed, by chapter id. */
const selectChaptersDateCompletions = createSelectorByKey(getUserHabitId, getModules, getUserHabitId, (modules, id) => {
  const days: Record<number, string> = {}
  for (const module of modules)
    for (const { chapter_id, date } of Object.values(chaptersCompletedIn(module, id as number) ?? {}))
      days[chapter_id] = date
  return days
})

export const getDidStartedCourse = (state: AppState, of: OfUserHabit) =>
  getHabitProgress(state, of)?.didStarted || false

/** The day on which the course was started: here, or on another device by the first completed chapter. */
export function selectDidStartedCourse(state: AppState, of: OfUserHabit) {
  const here = getDidStartedCourse(state, of)
  const days = Object.values(selectChaptersDateCompletions(state, of))
  return (here ? [here, ...days] : days).sort()[0] ?? null
}

export const selectCourseForJourney = (state: AppState, { userHabitId }: OfUserHabit): JourneyModule[] =>
  getJourneyData(state)[userHabitId as number] ?? EMPTY_ARR

type OfChapterType = OfUserHabit & { chapterType: TypeChapter }

/** The chapter that configures a setting of the habit, or null if its course has none. */
export const getSettingsChapterInfo = createSelectorByKey(
  (state: AppState, of: OfChapterType) => `${of.chapterType} ${getUserHabitId(state, of)}`,
  getModules,
  (_: AppState, { chapterType }: OfChapterType) => chapterType,
  (modules, chapterType) => {
    for (const module of modules) {
      const chapter = module.chapters.find(({ type }) => type === chapterType)
      if (chapter) return { chapterNumber: chapter.chapter_number, moduleId: module.id, moduleVersion: module.version }
    }
    return null
  },
)

/** The first unfinished chapter that sets days, time and place. The first session opens it. */
export const selectChapterToSetup = createSelectorByKey(getUserHabitId, getUserHabit, getModules, (habit, modules) => {
  if (!habit || habit.is_deleted) return null
  for (const module of modules) {
    if (isModuleCompletedBy(module, habit.id)) continue
    const completed = chaptersCompletedIn(module, habit.id) ?? {}
    const chapter = module.chapters?.find(({ id, type }) => type === TYPES_CHAPTER.INTENTION && !(id in completed))
    if (chapter) return { idModule: module.id, numberChapter: chapter.chapter_number }
  }
  return null
})
