/*
 * Moves the answers of course pages between the server and the store. An answer is stored as
 * unsent before its request and stored again without that mark afterwards, and loading relies on
 * the mark to keep answers that the server may not have yet.
 */
import type { AppThunk } from '@/app/store/state'
import { createAnswerOrder } from '@/core/store/answer-order'
import type { PageDraftContent } from './records'
import { getFormsAPI, postSaveFormAPI } from './requests'
import { setChapterDraft, setChapterDrafts } from './slice'
import { getChapterDraft, getPageDraft } from './text-selectors'

const formsOrder = createAnswerOrder<number>()

/** Replaces the habit's answers by those that the server has for this chapter. Answers that it lacks are kept. */
export const fetchForms =
  (userHabitId: number, chapterId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Has to be read before the request, as drafts changed meanwhile are found by comparing with
    // these objects.
    const before = getChapterDraft(getState(), { userHabitId })
    const isNewest = formsOrder.ask()
    const forms = await getFormsAPI(userHabitId, chapterId)
    if (!isNewest(userHabitId)) return
    const drafts = forms.map(({ page_id, content }) => [page_id, { idPage: page_id, content: { ...content } }])
    const now = Object.entries(getChapterDraft(getState(), { userHabitId }))
    // A page that had no draft before compares with undefined and so counts as newer too.
    const newer = now.filter(([page, draft]) => draft.isUnsent || draft !== before[Number(page)])
    // The newer drafts come last, so they win over the server's answer for the same page.
    dispatch(setChapterDrafts({ userHabitId, drafts: Object.fromEntries([...drafts, ...newer]) }))
  }

/** If the request fails, the answer stays in the store. */
export const sendPageDraft =
  (userHabitId: number, chapterId: number, pageId: number, content: PageDraftContent): AppThunk<Promise<void>> =>
  async dispatch => {
    const answer = { userHabitId, idPage: pageId, content }
    dispatch(setChapterDraft({ ...answer, isUnsent: true }))
    // A rejection ends the function here, so the draft keeps its unsent mark and a later load
    // won't replace it.
    await postSaveFormAPI(userHabitId, chapterId, pageId, content)
    dispatch(setChapterDraft(answer))
  }

export const getContentByPageId =
  (of: { pageId: number; userHabitId: number }): AppThunk<PageDraftContent | undefined> =>
  (_, getState) =>
    getPageDraft(getState(), of)?.content
