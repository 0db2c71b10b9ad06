import type { AppThunk } from '@/app/store/state'
import { fetchForms } from '@/features/courses/state/drafts'
import type { CourseChapter } from '@/features/courses/state/records'
import { setChapterDrafts } from '@/features/courses/state/slice-actions'
import { getChapterDraft } from '@/features/courses/state/text-selectors'

/**
 * For a chapter that opens: those of another one are gone at once, its own stay until the server's are there. So they
 * are also there without a connection.
 */
export const loadAnswers =
  (userHabitId: number, chapter: CourseChapter): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const own = chapter.blocks.flatMap(({ pages }) => pages.map(({ id }) => id))
    const drafts = Object.entries(getChapterDraft(getState(), { userHabitId }))
    const kept = drafts.filter(([page]) => own.includes(Number(page)))
    if (kept.length < drafts.length) dispatch(setChapterDrafts(userHabitId, Object.fromEntries(kept)))
    return dispatch(fetchForms(userHabitId, chapter.id)).catch(() => undefined)
  }
