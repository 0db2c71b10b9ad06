import { fetchApi } from '@/core/backend/fetch-api'
import type { CourseModules, DailyProgress, JourneyModule, ModuleData, PageDraftContent, SavedForm } from './records'

/** Without a course the lists of all courses. */
export const getModulesAPI = (course_id?: number | null, version?: number | null) =>
  fetchApi<CourseModules>('courses/modules', { query: { course_id, version } })
export const getModuleAPI = (id: number) => fetchApi<ModuleData>('courses/module', { query: { id } })
export const getJourneyForHabitAPI = (user_habit_id: number) =>
  fetchApi<JourneyModule[]>('courses/journey', { query: { user_habit_id } })
export const getDailyProgressAPI = (date: string) =>
  fetchApi<DailyProgress>('courses/daily-progress', { query: { date } })

export const getFormsAPI = (user_habit_id: number, chapter_id: number) =>
  fetchApi<SavedForm[]>('courses/forms', { query: { user_habit_id, chapter_id } })
export const postSaveFormAPI = (
  user_habit_id: number,
  chapter_id: number,
  page_id: number,
  content: PageDraftContent,
) => fetchApi('courses/save-form', { method: 'POST', data: { user_habit_id, chapter_id, page_id, content } })

/** An answer that is null, false, 0 or "" refuses the completion. */
export const postChapterCompletedAPI = (
  user_habit_id: number,
  course_id: number,
  course_version: number,
  module_id: number,
  chapter_id: number,
  event_datetime: string,
) =>
  fetchApi('courses/chapter-completed', {
    method: 'POST',
    data: { user_habit_id, course_id, course_version, module_id, chapter_id, event_datetime },
  })
export const postModuleCompletedAPI = (
  user_habit_id: number,
  course_id: number,
  course_version: number,
  module_id: number,
  event_datetime: string,
) =>
  fetchApi('courses/module-completed', {
    method: 'POST',
    data: { user_habit_id, course_id, course_version, module_id, event_datetime },
  })
