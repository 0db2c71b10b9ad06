import type { AppThunk } from '@/app/store/state'
import { trackEventCourse } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { waitAtMost } from '@/core/backend/background'
import { t } from '@/core/texts'
import { editCourseRemindNotification } from '@/features/account/state/profile'
import { selectHabitsWithActiveCourses } from '@/features/courses/state/all-courses-selectors'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import { isLargeMessage } from '@/features/courses/state/message-rules'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { sendPageChanges } from '@/features/courses/state/page-changes'
import {
  selectActiveChapterNumber,
  selectChapterCompletionsForCurrentModule,
  selectIsLastModule,
  selectNextModuleId,
} from '@/features/courses/state/position-selectors'
import type { PageDraftContent } from '@/features/courses/state/records'
import { setLastChapterPage } from '@/features/courses/state/slice'
import { fetchUsersHabits } from '@/features/habits/state/loading'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { getAnalyticParams, getComputedEvents } from './course-events'
import { isSameChapter, type Place, type PlayedModule } from './played-module'

/** The next place, or null if the player is finished. Passes over chapters that were completed from the settings. */
export const findNextPlace =
  (params: ChapterParams, { module, pages }: PlayedModule, place: Place): AppThunk<Place | null> =>
  (_, getState) => {
    const { chapterIndex, pageIndex } = place
    if (pageIndex < pages[chapterIndex].length - 1) return { ...place, pageIndex: pageIndex + 1 }
    const { userHabitId, isPreview, isFromSettings, isRepeating } = params
    if (isPreview || isFromSettings || isRepeating) return null
    const state = getState()
    const completed = selectChapterCompletionsForCurrentModule(state, { userHabitId, idModule: place.idModule })
    const next = module.chapters.findIndex(({ id }, index) => index > chapterIndex && !(id in completed))
    if (next >= 0) return { ...place, chapterIndex: next, pageIndex: 0 }
    const idModule = selectNextModuleId(state, { userHabitId, idModule: place.idModule })
    const numberChapter = selectActiveChapterNumber(state, { userHabitId, idModule }) ?? 1
    return idModule ? { idModule, chapterIndex: numberChapter - 1, pageIndex: 0 } : null
  }

/** Loads the pages of a chapter and starts downloading its files. Rejects if the pages can't be loaded. */
export const prepareChapter = (userHabitId: number, { idModule, chapterIndex }: Place) =>
  cachingChapter(idModule, TYPES_CHAPTER_LOADING.CURRENT, { userHabitId, indexCurrentChapter: chapterIndex })

/**
 * Whether the page that comes next completes the chapter. What follows a chapter begins at page 0, and so a chapter with
 * a single page is completed when that is left.
 */
const isCompletedBy = ({ completionPages }: PlayedModule, from: Place, to: Place | null) =>
  (to?.pageIndex ?? 0) === completionPages[from.chapterIndex]

/**
 * Saves the results of a page that is left. Rejects if anything wasn't saved; then the player should stay on the page.
 */
export const savePage =
  (
    routeParams: ChapterParams,
    played: PlayedModule,
    from: Place,
    to: Place | null,
    result?: { draft?: PageDraftContent } | null,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { module, pages } = played
    const { userHabitId, isPreview, isRepeating } = routeParams
    const of = { userHabitId, idModule: module.id }
    const userHabit = selectUserHabit(getState(), of)
    const chapter = module.chapters[from.chapterIndex]
    const isLastChapter = from.chapterIndex === module.chapters.length - 1
    const isChapterCompletionPage = isCompletedBy(played, from, to)

    const params = getAnalyticParams({ module, chapterIndex: from.chapterIndex, userHabit })
    const events = getComputedEvents({ moduleNumber: module.module_number, numberChapter: from.chapterIndex + 1 })
    if (isChapterCompletionPage) {
      trackEventCourse(events.chapter.finish, params.chapter)
      if (isLastChapter) trackEventCourse(events.module.finish, params.module)
    }
    // Previews save nothing and have no habit.
    if (isPreview) return
    if (!userHabit) throw new Error(`There is no user habit ${userHabitId}`)
    await dispatch(
      sendPageChanges({
        chapter,
        module,
        page: pages[from.chapterIndex][from.pageIndex],
        pageIndex: from.pageIndex,
        isChapterCompletionPage,
        isLastChapter,
        isLastModule: selectIsLastModule(getState(), of),
        params: result,
        routeParams,
        userHabit,
        isLargeCoachMessage: isLargeMessage(chapter, userHabit, userHabitId in getState().coach.smallMessages),
      }),
    )
    const isCourseEnd = isChapterCompletionPage && isLastChapter && !selectNextModuleId(getState(), of)
    if (!isCourseEnd || isRepeating) return
    // Turns off the course reminder if no other course is unfinished.
    if (!selectHabitsWithActiveCourses(getState(), of).length)
      dispatch(editCourseRemindNotification({ has_back_to_course_notify: false }))
    trackEventCourse(AE.COURSE.core.finish, params.core)
  }

const LONGEST_CHECK = 1000

/**
 * Saves a page and, if `to` is in another chapter, loads the pages of that one, because the player can't continue
 * without them. Resolves to an error text if either fails.
 */
export const saveAndPrepareNext =
  (...[params, played, from, to, result]: Parameters<typeof savePage>): AppThunk<Promise<string | null>> =>
  async (dispatch, getState) => {
    try {
      if (to && !isSameChapter(from, to)) await dispatch(prepareChapter(params.userHabitId, to))
    } catch {
      return t('JOURNEY.NOT_OPENED')
    }
    try {
      await dispatch(savePage(params, played, from, to, result))
      return null
    } catch {
      // Another device may have deleted the habit. Then the chapter closes without a word about this page.
      await waitAtMost(LONGEST_CHECK, dispatch(fetchUsersHabits())).catch(() => undefined)
      return selectUserHabit(getState(), params) ? t('CHAPTER.NOT_SAVED') : null
    }
  }

/** Stores the page to continue from next time; the first one if the chapter is completed. */
export const rememberPlace =
  (
    { userHabitId, isPreview, isFromSettings, isRepeating }: ChapterParams,
    { module, pages, completionPages }: PlayedModule,
    { chapterIndex, pageIndex }: Place,
  ): AppThunk =>
  dispatch => {
    if (isPreview || isFromSettings || isRepeating) return
    const isDone = pageIndex >= completionPages[chapterIndex]
    const idPage = isDone ? null : (pages[chapterIndex][pageIndex].id ?? null)
    dispatch(setLastChapterPage({ userHabitId, pageId: idPage, chapterId: module.chapters[chapterIndex].id }))
  }
