import type { AppThunk } from '@/app/store/state'
import { fetchForms } from '@/features/courses/state/drafts'
import type { CourseChapter } from '@/features/courses/state/records'
import { clearChapterDraft } from '@/features/courses/state/slice-actions'
import { getChapterDraft } from '@/features/courses/state/text-selectors'

/**
 * Loads the answers of a chapter that opens. Removes those of other chapters at once; its own are kept until the
 * response, so that they are available offline.
 */
export const loadAnswers =
  (userHabitId: number, chapter: CourseChapter): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const own = new Set(chapter.blocks.flatMap(({ pages }) => pages.map(({ id }) => String(id))))
    const answered = Object.keys(getChapterDraft(getState(), { userHabitId }))
    if (answered.some(page => !own.has(page))) dispatch(clearChapterDraft(userHabitId))
    return dispatch(fetchForms(userHabitId, chapter.id)).catch(() => undefined)
  }
