import type { AppThunk } from '@/app/store/state'
import type { PageDraftContent } from './records'
import { getFormsAPI, postSaveFormAPI } from './requests'
import { setChapterDraft, setChapterDrafts } from './slice-actions'
import { getPageDraft } from './text-selectors'

/** Replaces all answers of the habit by those saved for this chapter. */
export const fetchForms =
  (userHabitId: number, chapterId: number): AppThunk<Promise<void>> =>
  async dispatch => {
    const forms = await getFormsAPI(userHabitId, chapterId)
    const drafts = forms.map(({ page_id, content }) => [page_id, { idPage: page_id, content: { ...content } }])
    dispatch(setChapterDrafts(userHabitId, Object.fromEntries(drafts)))
  }

/** The answer stays on the device when the request fails. */
export const sendPageDraft =
  (userHabitId: number, chapterId: number, pageId: number, content: PageDraftContent): AppThunk<Promise<unknown>> =>
  dispatch => {
    dispatch(setChapterDraft(userHabitId, pageId, content))
    return postSaveFormAPI(userHabitId, chapterId, pageId, content)
  }

export const getContentByPageId =
  (of: { pageId: number; userHabitId: number }): AppThunk<PageDraftContent | undefined> =>
  (_, getState) =>
    getPageDraft(getState(), of)?.content
