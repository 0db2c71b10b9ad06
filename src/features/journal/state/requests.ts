/*
 * Describes the journal's server endpoints as typed functions, grouped by what they act on. Reads
 * name the response type and pass a `shape` for the fields they rely on, while writes pass none
 * and leave it to the caller to judge the result.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import { isNumber, listOf, recordOf } from '@/core/store/shapes'
import type { Diary, DiaryKind, DiaryPayload, JournalPage } from './records'

/** Saving and deleting have succeeded only if the response is truthy. */
export const diariesApi = {
  // The shape covers `diary_id` alone; `text`, `hint` and `tag` are stated by the type only.
  getDiariesAPI: (type: DiaryKind, mood: number, missed_habit = false) =>
    fetchApi<Diary>('diaries', { query: { type, mood, missed_habit }, shape: recordOf({ diary_id: isNumber }) }),
  postAddToUserAPI: (data: DiaryPayload) => fetchApi('diaries/add-to-user', { method: 'POST', data }),
  putEditAPI: (data: DiaryPayload) => fetchApi('diaries/edit', { method: 'PUT', data }),
  // Takes the id of the diary, not of the journal entry around it. `deleteReflection` uses the
  // same id to find the stored entry.
  deleteFromUserAPI: (id: number) => fetchApi('diaries/delete-from-user', { method: 'DELETE', query: { id } }),
  deleteAllReflectionsAPI: () => fetchApi('diaries/delete-all', { method: 'DELETE' }),
}

type Answer = { insight_id: number; date: string; answer: string }

/** Answers to questions from Discover. */
export const insightAnswersApi = {
  postAddToUserAPI: (data: Answer & { user_habit_id?: number }) =>
    fetchApi('users-insights-answers/add-to-user', { method: 'POST', data }),
  putEditAPI: (data: Answer & { id: number }) => fetchApi('users-insights-answers/edit', { method: 'PUT', data }),
  deleteFromUserAPI: (id: number) =>
    fetchApi('users-insights-answers/delete-from-user', { method: 'DELETE', query: { id } }),
  deleteAllFromUserAPI: () => fetchApi('users-insights-answers/delete-all', { method: 'DELETE' }),
}

/**
 * `page` has to be a number, because the loading code compares it with 0 and calculates the next
 * older page from it.
 */
export const journalApi = {
  /** By default the newest page with all types. */
  getReflectionsAPI: (query: { type?: string; user_habit_id?: number | null; page?: number }) =>
    fetchApi<JournalPage>('journal/reflections', {
      query,
      shape: recordOf({ data: listOf(recordOf({ id: isNumber })), page: isNumber }),
    }),
  getReflectionsCountAPI: () => fetchApi<number>('journal/reflections/count', { shape: isNumber }),
}

export const insightsApi = {
  postInsightViewAPI: (insight_id: number) => fetchApi('insights/view', { method: 'POST', data: { insight_id } }),
}
