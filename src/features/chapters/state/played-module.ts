import type { AppThunk } from '@/app/store/state'
import { getBreakModuleNumber } from '@/core/remote-config/selectors'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import type { CoursePage } from '@/features/courses/state/page-records'
import { selectIsLastModule } from '@/features/courses/state/position-selectors'
import type { ModuleData } from '@/features/courses/state/records'
import { getHabitProgress } from '@/features/courses/state/slice'
import { selectCurrentModuleDataWithSprintf } from '@/features/courses/state/text-selectors'
import { getUserHabit } from '@/features/habits/state/getters'
import { getChapterCompletionPagesIndexes, mergePages } from './page-lists'

/** A module with the pages for this person. */
export type PlayedModule = {
  module: ModuleData
  /** By chapter. */
  pages: CoursePage[][]
  /** The index of the page that completes each chapter. */
  completionPages: number[]
}

/** The position of the player. */
export type Place = { idModule: number; chapterIndex: number; pageIndex: number }

export const isSameChapter = (a: Place, b: Place) => a.idModule === b.idModule && a.chapterIndex === b.chapterIndex

/**
 * The pages depend on the reminders that are on. Call it once per module, otherwise a reminder's page would disappear
 * when it is turned on.
 */
export const playModule =
  (
    module: ModuleData,
    { userHabitId, isFromSettings, isRepeating }: Pick<ChapterParams, 'userHabitId' | 'isFromSettings' | 'isRepeating'>,
  ): AppThunk<PlayedModule> =>
  (_, getState) => {
    const state = getState()
    const breakFrom = getBreakModuleNumber(state)
    const pages = mergePages(module.chapters, {
      reminders: {
        back_to_course: Boolean(state.user.has_back_to_course_notify),
        daily_reflection: Boolean(state.user.has_daily_reflection_notify),
        habit_reflection: Boolean(getUserHabit(state, { userHabitId })?.has_reflection_notify),
      },
      isLastModule: selectIsLastModule(state, { userHabitId, idModule: module.id }),
      needConverted: !isRepeating && breakFrom > 0 && module.module_number >= breakFrom,
      isFromSettings,
    })
    return { module, pages, completionPages: getChapterCompletionPagesIndexes(pages) }
  }

/** The page to continue from, or the first one when a chapter is repeated. */
export const findStartPlace =
  (params: ChapterParams): AppThunk<Place> =>
  (dispatch, getState) => {
    const { userHabitId, idModule, numberChapter, isPreview, isFromSettings, isRepeating } = params
    const chapterIndex = numberChapter - 1
    const first = { idModule, chapterIndex, pageIndex: 0 }
    const module = selectCurrentModuleDataWithSprintf(getState(), params)
    const chapter = module?.chapters[chapterIndex]
    const idPage = chapter && getHabitProgress(getState(), { userHabitId })?.lastPagesIds?.[chapter.id]?.idPage
    if (!idPage || isPreview || isFromSettings || isRepeating) return first
    const pages = dispatch(playModule(module, params)).pages[chapterIndex]
    const pageIndex = pages.findIndex(({ id }) => id === idPage)
    // The page may no longer exist.
    return { ...first, pageIndex: Math.max(pageIndex, 0) }
  }
