/*
 * Holds the requests of the courses feature, one function per endpoint. Reading requests pass
 * fetchApi a shape that describes the fields the app relies on, mainly ids and nested lists.
 * Sending requests pass no shape, and their callers only look at whether the response is truthy.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import { isNumber, listOf, mapOf, recordOf } from '@/core/store/shapes'
import { withCompletePages } from './page-shapes'
import type { CourseModules, DailyProgress, JourneyModule, ModuleData, PageDraftContent, SavedForm } from './records'

const withChapters = recordOf({ id: isNumber, chapters: listOf(recordOf({ id: isNumber })) })
/**
 * An entry of a module list has chapters without blocks. The completions are maps by user habit
 * id, those of chapters with a second level by chapter id.
 */
const moduleEntry = recordOf({
  id: isNumber,
  chapters: listOf(recordOf({ id: isNumber })),
  chapter_completions: mapOf(mapOf(recordOf())),
  module_completions: mapOf(recordOf()),
})
const pagesOfBlock = recordOf({ pages: listOf(recordOf({ id: isNumber })) })
const moduleData = recordOf({
  id: isNumber,
  chapters: listOf(recordOf({ id: isNumber, blocks: listOf(pagesOfBlock) })),
})

/** By default the lists of all courses. */
export const getModulesAPI = (course_id?: number | null, version?: number | null) =>
  fetchApi<CourseModules>('courses/modules', {
    query: { course_id, version },
    shape: mapOf(mapOf(listOf(moduleEntry))),
  })
/**
 * The response goes through withCompletePages before a caller sees it, so this function has to
 * await it instead of returning the request itself.
 */
export const getModuleAPI = async (id: number) =>
  withCompletePages(await fetchApi<ModuleData>('courses/module', { query: { id }, shape: moduleData }))
export const getJourneyForHabitAPI = (user_habit_id: number) =>
  fetchApi<JourneyModule[]>('courses/journey', { query: { user_habit_id }, shape: listOf(withChapters) })
export const getDailyProgressAPI = (date: string) =>
  fetchApi<DailyProgress>('courses/daily-progress', { query: { date }, shape: mapOf(recordOf({ progress: isNumber })) })

/**
 * Each saved form must have a numeric page_id, since that is what links the answer to its page.
 */
export const getFormsAPI = (user_habit_id: number, chapter_id: number) =>
  fetchApi<SavedForm[]>('courses/forms', {
    query: { user_habit_id, chapter_id },
    shape: listOf(recordOf({ page_id: isNumber })),
  })
/**
 * The content is nested next to the ids and not spread among them, so its own id, a time slot,
 * can't clash with them.
 */
export const postSaveFormAPI = (
  user_habit_id: number,
  chapter_id: number,
  page_id: number,
  content: PageDraftContent,
) => fetchApi('courses/save-form', { method: 'POST', data: { user_habit_id, chapter_id, page_id, content } })

/** A falsy response means that the completion was rejected. */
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
/**
 * Takes the same fields as the completion of a chapter, but without chapter_id.
 */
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
