import type { AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { cachingChapter } from './cache-chapters'
import { TYPES_CHAPTER_LOADING } from './constants'
import { fetchModules } from './loading'
import { getCountModules, selectCurrentModuleId } from './position-selectors'

export type ChapterParams = RouteParams['CHAPTER']
type Options = Omit<ChapterParams, 'userHabitId' | 'idModule' | 'numberChapter' | 'result'> & {
  /** Checked after the pages are loaded, because the person may have left the screen meanwhile. */
  isWanted?: () => boolean
  /** A tapped reminder leaves alone what is open. */
  isFromReminder?: boolean
}

/**
 * Opens a chapter, by default of the habit's current module. Waits for the pages; the player waits for their files.
 * Rejects without navigating if the pages can't be loaded.
 */
export const toCourse =
  (
    userHabitId: number,
    numberChapter: number,
    idModule: number | null = null,
    {
      baseCourseVersion = null,
      isFirstSessionSetup = false,
      isFromReminder = false,
      isFromSettings = false,
      isModuleCompleted = false,
      isPreview = false,
      isRepeating = false,
      isWanted = () => true,
    }: Options = {},
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const habit = selectUserHabit(getState(), { userHabitId })
    // The module list is needed to find the next chapter and the end of the course. The app may have started without
    // it.
    if (habit && !getCountModules(getState(), { userHabitId }))
      await dispatch(fetchModules(habit.base_course_id, habit.base_course_version))
    const id = idModule || selectCurrentModuleId(getState(), { userHabitId })
    await dispatch(
      cachingChapter(id, TYPES_CHAPTER_LOADING.CURRENT, {
        userHabitId,
        indexCurrentChapter: numberChapter - 1,
        idCourse: habit?.base_course_id,
        version: habit?.base_course_version,
      }),
    )
    if (!isWanted()) return
    const open = isFromReminder ? navigationService.openAbove : navigationService.navigate
    open(ROUTES.CHAPTER, {
      userHabitId,
      idModule: id!,
      numberChapter,
      baseCourseVersion,
      isFirstSessionSetup,
      isFromSettings,
      isModuleCompleted,
      isPreview,
      isRepeating,
    })
  }
