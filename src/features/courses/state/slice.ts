import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState, AppThunk } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, today } from '@/core/dates/date'
import { archiveRecentDays } from '@/core/store/days'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { chaptersCompletedIn } from './completions'
import type { StatusLoadingChapter } from './constants'
import type {
  CourseModules,
  DailyHabitEntry,
  DailyHabits,
  DailyProgress,
  HabitCourseInfo,
  JourneyModule,
  ModuleData,
  ModuleSummary,
  PageDraft,
} from './records'

export type CoursesState = {
  dailyHabits: DailyHabits
  /** Days that were loaded earlier. */
  earlierDays: DailyHabits
  /** By day; the last ten loaded. */
  dailyProgress: Record<string, DailyProgress>
  /** By user habit id. Persisted like `moduleSummaries`; of the others only what `today-snapshot.ts` needs. */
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

type OfHabit = { userHabitId: number }
type Progress = { date: string; dailyProgress: DailyProgress; withUpdatePosition?: boolean }
type TimeMark = OfHabit & {
  userHabitTimeId: number
  isCompleted: boolean
  date: string
  /** Restores an earlier mark. The default is the current time, even if the mark belongs to another day. */
  eventDatetime?: string | null
}
type JobMark = TimeMark & { userHabitJobId: number }
type CompletedModule = OfHabit & { idCourse: number; versionCourse: number; idModule: number; date: string }
type CompletedChapter = CompletedModule & { idChapter: number }

const DAYS_OF_PROGRESS = 10

/** Adds a day's progress and keeps the last ten days. `withUpdatePosition` moves a known day to the end. */
function addProgress(days: CoursesState['dailyProgress'], { date, dailyProgress, withUpdatePosition }: Progress) {
  const { [date]: known, ...others } = days
  const merged = mergeChanges(known ?? {}, dailyProgress)
  if (merged === known && (!withUpdatePosition || Object.keys(days).at(-1) === date)) return days
  const all = { ...(withUpdatePosition ? others : days), [date]: merged }
  return Object.fromEntries(Object.entries(all).slice(-DAYS_OF_PROGRESS))
}

function archiveDays(state: CoursesState) {
  ;[state.dailyHabits, state.earlierDays] = archiveRecentDays(state.dailyHabits, state.earlierDays)
}

/** Marks a slot of a habit, or a job of it. A slot is done with its last job, and the day with its last slot. */
function markAsDone(state: CoursesState, mark: TimeMark & Partial<JobMark>) {
  const { date, userHabitId, userHabitTimeId, userHabitJobId, isCompleted, eventDatetime } = mark
  archiveDays(state)
  const { dailyHabits, earlierDays } = state
  if (!dailyHabits[date] && earlierDays[date]) dailyHabits[date] = earlierDays[date]
  const entry: DailyHabitEntry | undefined = dailyHabits[date]?.[userHabitId]
  const time = findById(entry?.times, userHabitTimeId)
  const job = time?.jobs?.find(({ user_habit_job_id }) => user_habit_job_id === userHabitJobId)
  const unit = userHabitJobId === undefined ? time : job
  if (!time || !unit) return
  const now = formatDate(new Date(), DATE_TIME_FULL_FORMAT)
  unit.is_completed = isCompleted
  unit.last_event_datetime = eventDatetime === undefined ? now : eventDatetime
  if (job) time.is_completed = areDone(time.jobs!)
  entry.is_completed = areDone(entry.times)
}

const areDone = (parts: { is_completed: boolean }[]) => parts.every(part => part.is_completed)

/** Creates missing course info, so that no answer is lost. */
const infoOf = ({ habitsCourseInfo }: CoursesState, userHabitId: number) =>
  (habitsCourseInfo[userHabitId] ??= { ...defaultHabitCourseInfo, userHabitId })

const findById = <Item extends { id: number }>(items: Item[] | undefined, id: number) =>
  items?.find(item => item.id === id)

/** Undefined if the course isn't loaded, because a partial list would be taken for the whole course. */
const findModule = ({ modules }: CoursesState, { idCourse, versionCourse, idModule }: CompletedModule) =>
  findById(modules[idCourse]?.[versionCourse], idModule)

const findModuleOnMap = ({ journeyData }: CoursesState, { userHabitId, idModule }: CompletedModule) =>
  findById(journeyData[userHabitId], idModule)

const slice = createSlice({
  name: 'COURSES',
  initialState: initialCoursesState,
  reducers: {
    /** Replaces the given days completely. */
    SET_DAILY_HABITS(state, { payload }: PayloadAction<DailyHabits>) {
      archiveDays(state)
      state.dailyHabits = mergeChanges(state.dailyHabits, payload)
    },
    SET_DAILY_PROGRESS(state, { payload }: PayloadAction<Progress>) {
      state.dailyProgress = addProgress(original(state)!.dailyProgress, payload)
    },
    SET_HABIT_COMPLETED: (state, { payload }: PayloadAction<TimeMark>) => markAsDone(state, payload),
    SET_ROUTINE_COMPLETED: (state, { payload }: PayloadAction<JobMark>) => markAsDone(state, payload),

    CREATE_COURSE_HABIT(state, { payload }: PayloadAction<number>) {
      infoOf(state, payload)
    },
    SET_DID_STARTED(state, { payload }: PayloadAction<number>) {
      infoOf(state, payload).didStarted ||= today()
    },
    SET_READ_INSTRUCTION(state, { payload }: PayloadAction<number>) {
      infoOf(state, payload).didReadInstruction = true
    },
    SET_CHAPTER_DRAFT(state, { payload }: PayloadAction<OfHabit & PageDraft>) {
      const { userHabitId, ...draft } = payload
      const info = infoOf(state, userHabitId)
      info.chapterDraft = { ...info.chapterDraft, [draft.idPage]: draft }
    },
    SET_CHAPTER_DRAFTS(state, { payload }: PayloadAction<OfHabit & { drafts: HabitCourseInfo['chapterDraft'] }>) {
      infoOf(state, payload.userHabitId).chapterDraft = payload.drafts
    },
    CLEAR_CHAPTER_DRAFT(state, { payload }: PayloadAction<number>) {
      infoOf(state, payload).chapterDraft = {}
    },
    /** Without a page the chapter starts from its first one. */
    SET_LAST_CHAPTER_PAGE(state, { payload }: PayloadAction<OfHabit & { pageId: number | null; chapterId: number }>) {
      const info = infoOf(state, payload.userHabitId)
      info.lastPagesIds = { ...info.lastPagesIds, [payload.chapterId]: { idPage: payload.pageId } }
    },

    /** Keeps other versions of a course. */
    SET_MODULES({ modules }, { payload }: PayloadAction<CourseModules>) {
      for (const [id, versions] of Object.entries(payload))
        modules[Number(id)] = mergeChanges(modules[Number(id)] ?? {}, versions)
    },
    SET_MODULE_DATA(state, { payload: module }: PayloadAction<ModuleData>) {
      state.modulesData[module.id] = module
      const summary = { ...module, chapters: module.chapters.map(({ blocks: _, ...chapter }) => chapter) }
      state.moduleSummaries = mergeChanges(state.moduleSummaries, { [module.id]: summary })
    },
    SET_STATUS_LOADING_CHAPTER(
      { chaptersStatus },
      { payload }: PayloadAction<{ idChapter: number; status: StatusLoadingChapter }>,
    ) {
      chaptersStatus[payload.idChapter] = payload.status
    },
    SET_JOURNEY_DATA({ journeyData }, { payload }: PayloadAction<OfHabit & { journeyHabitData: JourneyModule[] }>) {
      const { userHabitId, journeyHabitData } = payload
      journeyData[userHabitId] = [...journeyHabitData].sort((a, b) => a.module_number - b.module_number)
    },

    // The server may send an empty map of completions as an empty list, so they are copied into a record.
    SET_COMPLETED_MODULE(state, { payload }: PayloadAction<CompletedModule>) {
      const { userHabitId, date } = payload
      const module = findModule(state, payload)
      const completion = { user_habit_id: userHabitId, date }
      if (module) module.module_completions = { ...module.module_completions, [userHabitId]: completion }
      const onMap = findModuleOnMap(state, payload)
      if (onMap) onMap.is_completed = true
    },
    SET_COMPLETED_CHAPTER(state, { payload }: PayloadAction<CompletedChapter>) {
      const { userHabitId, idModule, idChapter, date } = payload
      const module = findModule(state, payload)
      if (module) {
        const chapter = findById(state.modulesData[idModule]?.chapters, idChapter)
        const completion = {
          chapter_title: chapter?.title ?? '',
          chapter_number: chapter?.chapter_number ?? -1,
          chapter_id: idChapter,
          user_habit_id: userHabitId,
          date,
        }
        const ofHabit = { ...chaptersCompletedIn(module, userHabitId), [idChapter]: completion }
        module.chapter_completions = { ...module.chapter_completions, [userHabitId]: ofHabit }
      }
      const onMap = findById(findModuleOnMap(state, payload)?.chapters, idChapter)
      if (onMap) onMap.is_completed = true
    },
    CLEAR_COURSES_STATE: () => initialCoursesState,
  },
})
export const coursesReducer = prepareReducer(slice.reducer)
export const {
  SET_DAILY_HABITS: setDailyHabits,
  SET_DAILY_PROGRESS: setDailyProgress,
  SET_HABIT_COMPLETED: setHabitCompleted,
  SET_ROUTINE_COMPLETED: setRoutineCompleted,
  SET_DID_STARTED: setDidStarted,
  SET_READ_INSTRUCTION: setReadInstruction,
  SET_CHAPTER_DRAFT: setChapterDraft,
  SET_CHAPTER_DRAFTS: setChapterDrafts,
  CLEAR_CHAPTER_DRAFT: clearChapterDraft,
  SET_LAST_CHAPTER_PAGE: setLastChapterPage,
  SET_MODULES: setModules,
  SET_MODULE_DATA: setModuleData,
  SET_STATUS_LOADING_CHAPTER: setStatusChapter,
  SET_JOURNEY_DATA: setJourneyData,
  SET_COMPLETED_MODULE: setCompletedModule,
  SET_COMPLETED_CHAPTER: setCompletedChapter,
  CLEAR_COURSES_STATE: clearCoursesState,
} = slice.actions

/** Dispatches nothing for a known habit, because it is called for all habits at every load. */
export const createCourseHabit =
  (userHabitId: number): AppThunk =>
  (dispatch, getState) => {
    if (!getState().courses.habitsCourseInfo[userHabitId]) dispatch(slice.actions.CREATE_COURSE_HABIT(userHabitId))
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
