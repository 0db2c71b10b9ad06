/*
 * Defines the action types of the courses state and the functions that create its actions. Apart
 * from one thunk, the creators only pack their arguments into a type and a payload, and the state
 * changes when the result is dispatched. The union at the end collects their return types, so that
 * code handling the actions can tell the payloads apart by type.
 */
import type { AppThunk } from '@/app/store/state'
import { today } from '@/core/dates/date'
import type { StatusLoadingChapter } from './constants'
import type {
  CourseModules,
  DailyHabits,
  DailyProgress,
  JourneyModule,
  ModuleData,
  PageDraft,
  PageDraftContent,
} from './records'

/**
 * "as const" keeps each value as a literal type. With plain strings the union of actions could no
 * longer be narrowed by its type field.
 */
export const coursesActionTypes = {
  SET_DAILY_HABITS: 'COURSES/SET_DAILY_HABITS',
  SET_DAILY_PROGRESS: 'COURSES/SET_DAILY_PROGRESS',
  SET_HABIT_COMPLETED: 'COURSES/SET_HABIT_COMPLETED',
  SET_ROUTINE_COMPLETED: 'COURSES/SET_ROUTINE_COMPLETED',
  CREATE_COURSE_HABIT: 'COURSES/CREATE_COURSE_HABIT',
  SET_DID_STARTED: 'COURSES/SET_DID_STARTED',
  SET_READ_INSTRUCTION: 'COURSES/SET_READ_INSTRUCTION',
  SET_CHAPTER_DRAFT: 'COURSES/SET_CHAPTER_DRAFT',
  SET_CHAPTER_DRAFTS: 'COURSES/SET_CHAPTER_DRAFTS',
  CLEAR_CHAPTER_DRAFT: 'COURSES/CLEAR_CHAPTER_DRAFT',
  SET_LAST_CHAPTER_PAGE: 'COURSES/SET_LAST_CHAPTER_PAGE',
  SET_MODULES: 'COURSES/SET_MODULES',
  SET_MODULE_DATA: 'COURSES/SET_MODULE_DATA',
  SET_STATUS_LOADING_CHAPTER: 'COURSES/SET_STATUS_LOADING_CHAPTER',
  SET_COMPLETED_MODULE: 'COURSES/SET_COMPLETED_MODULE',
  SET_COMPLETED_CHAPTER: 'COURSES/SET_COMPLETED_CHAPTER',
  SET_JOURNEY_DATA: 'COURSES/SET_JOURNEY_DATA',
  CLEAR_COURSES_STATE: 'COURSES/CLEAR_COURSES_STATE',
} as const
const T = coursesActionTypes

/**
 * The type parameter extends string so that the literal type of the constant survives in the
 * result.
 */
const action = <Type extends string, Payload>(type: Type, payload: Payload) => ({ type, payload })

// Days

/** Replaces the given days completely. */
export const setDailyHabits = (dailyHabits: DailyHabits) => action(T.SET_DAILY_HABITS, { dailyHabits })

export const setDailyProgress = (date: string, dailyProgress: DailyProgress, withUpdatePosition = false) =>
  action(T.SET_DAILY_PROGRESS, { date, dailyProgress, withUpdatePosition })

/** `eventDatetime` restores an earlier mark; the default is the current time. */
export const setHabitCompleted = (
  userHabitId: number,
  userHabitTimeId: number,
  isCompleted: boolean,
  date: string,
  eventDatetime?: string | null,
) => action(T.SET_HABIT_COMPLETED, { userHabitId, userHabitTimeId, isCompleted, date, eventDatetime })

/**
 * A job is addressed through three ids: the user habit, its time slot and the job within it. All
 * of them are numbers, so the compiler won't notice a wrong order.
 */
export const setRoutineCompleted = (
  userHabitId: number,
  userHabitTimeId: number,
  userHabitJobId: number,
  isCompleted: boolean,
  date: string,
  eventDatetime?: string | null,
) => action(T.SET_ROUTINE_COMPLETED, { userHabitId, userHabitTimeId, userHabitJobId, isCompleted, date, eventDatetime })

// What the user has done in a course

const addCourseInfo = (userHabitId: number) => action(T.CREATE_COURSE_HABIT, { userHabitId })

/** Does nothing if the habit already has course info. */
export const createCourseHabit =
  (userHabitId: number): AppThunk =>
  (dispatch, getState) => {
    // The check and the dispatch run without a pause between them, so nothing else can create the
    // info in the meantime. addCourseInfo isn't exported, which leaves this thunk as the way to it
    // from other modules.
    if (!getState().courses.habitsCourseInfo[userHabitId]) dispatch(addCourseInfo(userHabitId))
  }

export const setDidStarted = (userHabitId: number) => action(T.SET_DID_STARTED, { userHabitId })

export const setReadInstruction = (userHabitId: number) => action(T.SET_READ_INSTRUCTION, { userHabitId })

/**
 * Carries the answer of a single page, without isUnsent. To pass that flag, use setChapterDrafts
 * with complete drafts.
 */
export const setChapterDraft = (userHabitId: number, idPage: number, content: PageDraftContent) =>
  action(T.SET_CHAPTER_DRAFT, { userHabitId, idPage, content })

/**
 * The keys of the map are page ids.
 */
export const setChapterDrafts = (userHabitId: number, drafts: Record<number, PageDraft>) =>
  action(T.SET_CHAPTER_DRAFTS, { userHabitId, drafts })

/**
 * Names only the user habit, not a chapter or a page.
 */
export const clearChapterDraft = (userHabitId: number) => action(T.CLEAR_CHAPTER_DRAFT, { userHabitId })

/** Without a page the chapter starts from its first one. */
export const setLastChapterPage = (userHabitId: number, pageId: number | null, chapterId: number) =>
  action(T.SET_LAST_CHAPTER_PAGE, { userHabitId, pageId, chapterId })

/**
 * The default date is worked out at each call. A completion sent at 23:59 and confirmed at 00:01
 * would get the next day, so a caller that waits for a response should pass the day it read
 * before.
 */
export const setCompletedModule = (
  userHabitId: number,
  idCourse: number,
  versionCourse: number,
  idModule: number,
  date = today(),
) => action(T.SET_COMPLETED_MODULE, { userHabitId, idCourse, versionCourse, idModule, date })

/**
 * The five ids and versions are plain numbers in a fixed order, from the habit down to the
 * chapter. Swapped arguments would still compile.
 */
export const setCompletedChapter = (
  userHabitId: number,
  idCourse: number,
  versionCourse: number,
  idModule: number,
  idChapter: number,
  date = today(),
) => action(T.SET_COMPLETED_CHAPTER, { userHabitId, idCourse, versionCourse, idModule, idChapter, date })

// What courses hold

export const setModules = (modules: CourseModules) => action(T.SET_MODULES, { modules })
/**
 * Takes one module with all its pages, whereas setModules takes the lists by course and version,
 * whose chapters have no pages.
 */
export const setModuleData = (module: ModuleData) => action(T.SET_MODULE_DATA, { module })
export const setStatusChapter = (idChapter: number, status: StatusLoadingChapter) =>
  action(T.SET_STATUS_LOADING_CHAPTER, { idChapter, status })
/**
 * Stored by user habit and not by course, since the journey includes what this habit has
 * completed.
 */
export const setJourneyData = (userHabitId: number, journeyHabitData: JourneyModule[]) =>
  action(T.SET_JOURNEY_DATA, { userHabitId, journeyHabitData })

/**
 * The payload is given as undefined because the helper requires one. Every action therefore has
 * the same two fields.
 */
export const clearCoursesState = () => action(T.CLEAR_COURSES_STATE, undefined)

/**
 * ReturnType spreads over the union, giving one action type per creator. A new creator has to be
 * added here, or its action won't be part of CoursesAction. createCourseHabit is absent because it
 * returns a thunk, while the plain action it dispatches is listed.
 */
export type CoursesAction = ReturnType<
  | typeof setDailyHabits
  | typeof setDailyProgress
  | typeof setHabitCompleted
  | typeof setRoutineCompleted
  | typeof addCourseInfo
  | typeof setDidStarted
  | typeof setReadInstruction
  | typeof setChapterDraft
  | typeof setChapterDrafts
  | typeof clearChapterDraft
  | typeof setLastChapterPage
  | typeof setCompletedModule
  | typeof setCompletedChapter
  | typeof setModules
  | typeof setModuleData
  | typeof setStatusChapter
  | typeof setJourneyData
  | typeof clearCoursesState
>
