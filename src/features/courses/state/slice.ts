import type { UnknownAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, today } from '@/core/dates/date'
import { archiveRecentDays } from '@/core/store/days'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { coursesActionTypes as T, type CoursesAction } from './slice-actions'
import { completeChapter, completeModule } from './completions'
import type { StatusLoadingChapter } from './constants'
import { addProgress, markJob, markTime } from './daily-marks'
import type {
  CourseModules,
  DailyHabits,
  DailyProgress,
  HabitCourseInfo,
  JourneyModule,
  ModuleData,
  ModuleSummary,
} from './records'

export type CoursesState = {
  dailyHabits: DailyHabits
  /** Days that were loaded earlier. */
  earlierDays: DailyHabits
  /** By day; the last ten loaded. */
  dailyProgress: Record<string, DailyProgress>
  /** By user habit id. Only this field and `moduleSummaries` are persisted. */
  habitsCourseInfo: Record<number, HabitCourseInfo>
  modules: CourseModules
  /** By module id. */
  modulesData: Record<number, ModuleData>
  /** Summaries of all modules whose pages were ever loaded. */
  moduleSummaries: Record<number, ModuleSummary>
  /** By chapter id. */
  chaptersStatus: Record<number, StatusLoadingChapter>
  /** By user habit id, in the order of the modules. */
  journeyData: Record<number, JourneyModule[]>
}

export const initialCoursesState: CoursesState = {
  dailyHabits: {},
  earlierDays: {},
  dailyProgress: {},
  habitsCourseInfo: {},
  modules: {},
  modulesData: {},
  moduleSummaries: {},
  chaptersStatus: {},
  journeyData: {},
}

export const defaultHabitCourseInfo: HabitCourseInfo = {
  userHabitId: -1,
  didStarted: null,
  didReadInstruction: false,
  chapterDraft: {},
  lastPagesIds: {},
}

/** Creates missing course info, so that no answer is lost. */
function changeInfo(
  state: CoursesState,
  userHabitId: number,
  change: (info: HabitCourseInfo) => Partial<HabitCourseInfo> | null,
): CoursesState {
  const info = state.habitsCourseInfo[userHabitId] ?? { ...defaultHabitCourseInfo, userHabitId }
  const changes = change(info)
  if (!changes) return state
  return { ...state, habitsCourseInfo: { ...state.habitsCourseInfo, [userHabitId]: { ...info, ...changes } } }
}

/** Ignores days that aren't loaded. */
function changeDay(
  state: CoursesState,
  date: string,
  change: (day: DailyHabits[string]) => DailyHabits[string],
): CoursesState {
  const [recent, earlierDays] = archiveRecentDays(state.dailyHabits, state.earlierDays)
  const day = recent[date] ?? earlierDays[date]
  const changed = day && change(day)
  return changed === day ? state : { ...state, dailyHabits: { ...recent, [date]: changed }, earlierDays }
}

/** Keeps other versions of a course. */
function addModules(modules: CourseModules, added: CourseModules) {
  const courses = Object.entries(added).map(([id, versions]) => [id, mergeChanges(modules[Number(id)] ?? {}, versions)])
  return mergeChanges(modules, Object.fromEntries(courses))
}

const withoutPages = (module: ModuleData): ModuleSummary => ({
  ...module,
  chapters: module.chapters.map(({ blocks: _, ...chapter }) => chapter),
})

const markedAt = ({ eventDatetime }: { eventDatetime?: string | null }) =>
  eventDatetime === undefined ? formatDate(new Date(), DATE_TIME_FULL_FORMAT) : eventDatetime

export function coursesReducer(state = initialCoursesState, anyAction: UnknownAction): CoursesState {
  if (anyAction.type === ROOT_ACTIONS_TYPES.MIGRATION) return { ...state }
  const action = anyAction as CoursesAction
  switch (action.type) {
    case T.SET_DAILY_HABITS: {
      const [recent, earlierDays] = archiveRecentDays(state.dailyHabits, state.earlierDays)
      const dailyHabits = mergeChanges(recent, action.payload.dailyHabits)
      return dailyHabits === state.dailyHabits ? state : { ...state, dailyHabits, earlierDays }
    }
    case T.SET_DAILY_PROGRESS: {
      const { date, dailyProgress, withUpdatePosition } = action.payload
      const days = addProgress(state.dailyProgress, date, dailyProgress, withUpdatePosition)
      return days === state.dailyProgress ? state : { ...state, dailyProgress: days }
    }
    case T.SET_HABIT_COMPLETED:
      return changeDay(state, action.payload.date, day => markTime(day, action.payload, markedAt(action.payload)))
    case T.SET_ROUTINE_COMPLETED:
      return changeDay(state, action.payload.date, day => markJob(day, action.payload, markedAt(action.payload)))

    case T.CREATE_COURSE_HABIT: {
      const { userHabitId } = action.payload
      return state.habitsCourseInfo[userHabitId] ? state : changeInfo(state, userHabitId, () => ({}))
    }
    case T.SET_DID_STARTED:
      return changeInfo(state, action.payload.userHabitId, info => (info.didStarted ? null : { didStarted: today() }))
    case T.SET_READ_INSTRUCTION:
      return changeInfo(state, action.payload.userHabitId, () => ({ didReadInstruction: true }))
    case T.SET_CHAPTER_DRAFT: {
      const { userHabitId, idPage, content } = action.payload
      return changeInfo(state, userHabitId, ({ chapterDraft }) => ({
        chapterDraft: { ...chapterDraft, [idPage]: { idPage, content } },
      }))
    }
    case T.SET_CHAPTER_DRAFTS:
      return changeInfo(state, action.payload.userHabitId, () => ({ chapterDraft: action.payload.drafts }))
    case T.CLEAR_CHAPTER_DRAFT:
      return changeInfo(state, action.payload.userHabitId, () => ({ chapterDraft: {} }))
    case T.SET_LAST_CHAPTER_PAGE: {
      const { userHabitId, pageId, chapterId } = action.payload
      return changeInfo(state, userHabitId, ({ lastPagesIds }) => ({
        lastPagesIds: { ...lastPagesIds, [chapterId]: { idPage: pageId } },
      }))
    }

    case T.SET_MODULES:
      return mergeChanges(state, { modules: addModules(state.modules, action.payload.modules) })
    case T.SET_MODULE_DATA: {
      const { module } = action.payload
      return {
        ...state,
        modulesData: { ...state.modulesData, [module.id]: module },
        moduleSummaries: mergeChanges(state.moduleSummaries, { [module.id]: withoutPages(module) }),
      }
    }
    case T.SET_STATUS_LOADING_CHAPTER: {
      const { idChapter, status } = action.payload
      return { ...state, chaptersStatus: { ...state.chaptersStatus, [idChapter]: status } }
    }
    case T.SET_COMPLETED_MODULE:
      return completeModule(state, action.payload)
    case T.SET_COMPLETED_CHAPTER:
      return completeChapter(state, action.payload)
    case T.SET_JOURNEY_DATA: {
      const { userHabitId, journeyHabitData } = action.payload
      const inOrder = [...journeyHabitData].sort((a, b) => a.module_number - b.module_number)
      return { ...state, journeyData: { ...state.journeyData, [userHabitId]: inOrder } }
    }
    case T.CLEAR_COURSES_STATE:
      return initialCoursesState
    default:
      return state
  }
}

/** Only the last loaded days; use `getDay` for any day. */
export const getDailyHabits = (state: AppState) => state.courses.dailyHabits
export const getDay = ({ courses }: AppState, date: string): DailyHabits[string] | undefined =>
  courses.dailyHabits[date] ?? courses.earlierDays[date]
export const getCoursesModules = (state: AppState) => state.courses.modules
export const getModulesData = (state: AppState) => state.courses.modulesData
export const getJourneyData = (state: AppState) => state.courses.journeyData
export const getHabitsCourseInfo = (state: AppState) => state.courses.habitsCourseInfo
export const getChaptersStatus = (state: AppState) => state.courses.chaptersStatus

/**
 * The argument of selectors for one habit. Ids may be strings, because lists contain items that aren't habits; these
 * find nothing.
 */
export type OfUserHabit = { userHabitId?: number | string | null }

export const getHabitProgress = (state: AppState, { userHabitId }: OfUserHabit) =>
  state.courses.habitsCourseInfo[userHabitId as number] as HabitCourseInfo | undefined
