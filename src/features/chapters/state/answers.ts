import type { AppThunk } from '@/app/store/state'
import { fetchForms, getContentByPageId } from '@/features/courses/state/drafts'
import type { CoursePage } from '@/features/courses/state/page-records'
import type { CourseChapter, PageDraftContent } from '@/features/courses/state/records'
import { clearChapterDraft } from '@/features/courses/state/slice'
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

/** The field of a page's answer that is used on the motivation picture. */
function findField(page: CoursePage): keyof PageDraftContent | null {
  if (page.type === 'selector') return page.content.use_for_photo ? 'text' : null
  if (page.type === 'form_single') return page.content.use_for_photo ? 0 : null
  if (page.type !== 'form_multiple') return null
  const index = page.content.multiple_answers.findIndex(({ use_for_photo }) => use_for_photo)
  return index >= 0 ? index : null
}

/** Uses the first page that is meant for the picture, even if it wasn't answered. */
export const getFormTextForMotivation =
  (userHabitId: number, chapter?: CourseChapter): AppThunk<string | undefined> =>
  dispatch => {
    for (const page of chapter?.blocks.flatMap(({ pages }) => pages) ?? []) {
      const field = findField(page)
      if (field === null) continue
      return dispatch(getContentByPageId({ userHabitId, pageId: page.id! }))?.[field] as string | undefined
    }
  }
