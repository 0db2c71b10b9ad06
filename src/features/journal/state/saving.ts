/*
 * Sends new, edited and deleted entries to the server and then brings the store in line. Edits and
 * deletions touch the stored lists only after a truthy response, so a failed request leaves them
 * as they were. A new entry is not inserted; only the count is fetched again.
 */
import type { AppThunk } from '@/app/store/state'
import { isGone } from '@/core/backend/remote-error'
import { setUserPropertyChangeable } from '@/features/account/state/profile'
import { reflectionsCounted } from './announcements'
import { REFLECTION_CATEGORIES } from './constants'
import { fetchReflections, forgetRunningLoads } from './loading'
import type { EntryId } from './reflection-lists'
import type { DiaryPayload } from './records'
import { diariesApi, insightAnswersApi, journalApi } from './requests'
import { changeReflection, getDiaries, removeReflection, setCountOfReflections } from './slice'

// These actions resolve to a truthy value on success. The screens that show the lists reload them.

export const addReflectionToUser =
  (payload: DiaryPayload): AppThunk<Promise<unknown>> =>
  async dispatch => {
    const isSaved = await diariesApi.postAddToUserAPI(payload)
    // Not awaited, and its failure is swallowed: the entry is saved already, so a failed count
    // must not look like a failed save.
    if (isSaved) void dispatch(updateUserPropertyReflection()).catch(() => undefined)
    return isSaved
  }

// The stored lists take over what was saved, because the journal does not reload its older pages.

export const updateReflection =
  (fields: DiaryPayload & { id: number }): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isSaved = await diariesApi.putEditAPI(fields)
    if (!isSaved) return isSaved
    // Another mood has another second question.
    const questions = Object.values(getDiaries(getState(), fields.user_habit_id ? 'habit' : 'daily'))
    // Searched by id, because the question about a missed habit is stored under mood 6, which no
    // entry has. A lookup by `fields.mood` would miss it.
    const diary = questions.find(question => question?.diary_id === fields.diary_id)
    const changed = diary ? { ...fields, diary } : fields
    dispatch(changeReflection({ category: REFLECTION_CATEGORIES.DIARY, id: fields.id, fields: changed }))
    return isSaved
  }

export const updateReflectionInsight =
  (id: number, insight_id: number, date: string, answer: string): AppThunk<Promise<unknown>> =>
  async dispatch => {
    const fields = { id, insight_id, date, answer }
    const isSaved = await insightAnswersApi.putEditAPI(fields)
    if (isSaved) dispatch(changeReflection({ category: REFLECTION_CATEGORIES.INSIGHT_ANSWER, id, fields }))
    return isSaved
  }

/**
 * Builds a delete action from a request and the category whose ids it takes. The category is
 * needed because a diary and an answer may share an id.
 */
const remove =
  (request: (id: number) => Promise<unknown>, category: EntryId['category']) =>
  (id: number): AppThunk<Promise<unknown>> =>
  async dispatch => {
    // An entry that is already gone on the server counts as deleted, so it leaves the lists here
    // too. Other errors are passed on, and the store stays unchanged.
    const isDeleted = await request(id).catch(error => isGone(error) || Promise.reject(error))
    if (isDeleted) {
      dispatch(forgetRunningLoads())
      dispatch(removeReflection({ category, id }))
    }
    return isDeleted
  }

export const deleteReflection = remove(diariesApi.deleteFromUserAPI, REFLECTION_CATEGORIES.DIARY)
export const deleteReflectionInsight = remove(insightAnswersApi.deleteFromUserAPI, REFLECTION_CATEGORIES.INSIGHT_ANSWER)

/** For developers. */
export const deleteAllReflections = (): AppThunk<Promise<void>> => async dispatch => {
  // Waits for both requests even if one fails and doesn't reject, so the reload that follows shows
  // whatever is left.
  await Promise.allSettled([diariesApi.deleteAllReflectionsAPI(), insightAnswersApi.deleteAllFromUserAPI()])
  void dispatch(fetchReflections()).catch(() => undefined)
}

export const updateUserPropertyReflection = (): AppThunk<Promise<void>> => async dispatch => {
  const count = await journalApi.getReflectionsCountAPI()
  // Stored before the announcement, so that a reaction reading the store finds the new count.
  dispatch(setCountOfReflections(count))
  dispatch(reflectionsCounted.announce())
  dispatch(setUserPropertyChangeable('saved_reflections', count))
}
