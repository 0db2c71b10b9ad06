import type { AppThunk } from '@/app/store/state'
import { fetchForms } from '@/features/courses/state/drafts'
import type { CourseChapter } from '@/features/courses/state/records'
import { clearChapterDraft } from '@/features/courses/state/slice-actions'
import { getChapterDraft } from '@/features/courses/state/text-selectors'

/**
 * For a chapter that opens. Answers of another chapter go at once; its own stay until the server's are there, so that
 * they are shown without a connection, too.
 */
export const loadAnswers =
  (userHabitId: number, chapter: CourseChapter): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const own = new Set(chapter.blocks.flatMap(({ pages }) => pages.map(({ id }) => String(id))))
    const answered = Object.keys(getChapterDraft(getState(), { userHabitId }))
    if (answered.some(page => !own.has(page))) dispatch(clearChapterDraft(userHabitId))
    return dispatch(fetchForms(userHabitId, chapter.id)).catch(() => undefined)
  }
