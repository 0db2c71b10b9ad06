import type { Weekday } from '@/core/dates/constants'
import type { TypeBlock, TypeChapter, VariantChapter } from './constants'
import type { CoursePage } from './page-records'

/** Done units of one user habit on one day. Days are written "YYYY-MM-DD", moments "YYYY-MM-DD HH:mm:ss". */
export type DailyHabitEntry = { is_completed: boolean; times: DailyHabitTime[] }

export type DailyHabitTime = {
  /** The time slot of the user habit. */
  id: number
  time: string | null
  is_completed: boolean
  last_event_datetime?: string | null
  /** Only set for routines, even if empty. */
  jobs?: DailyHabitJob[]
}

export type DailyHabitJob = { user_habit_job_id: number; is_completed: boolean; last_event_datetime?: string | null }

/** Day, then user habit id. */
export type DailyHabits = Record<string, Record<number, DailyHabitEntry>>

/** Course progress of each user habit on a day, from 0 to 1. */
export type DailyProgress = Record<number, { progress: number }>

/** An answer given on a page. Its fields depend on the page type. */
export type PageDraftContent = {
  text?: string
  title?: string
  use_for_photo?: boolean
  use_for_result?: boolean
  isSelectorAnswer?: true
  time?: string
  has_notify?: boolean
  /** The time slot that `time` belongs to. */
  id?: number
  value?: number
  unit?: string
  days?: Weekday[]
  /** The answers of a form by field index. */
  [field: number]: string
}

export type PageDraft = {
  idPage: number
  content: PageDraftContent
  /** The server doesn't have it yet. */
  isUnsent?: boolean
}

export type HabitCourseInfo = {
  userHabitId: number
  /** The day on which the course was first opened. */
  didStarted: string | null
  didReadInstruction: boolean
  /** Answers by page id. */
  chapterDraft: Record<number, PageDraft>
  /** The page to continue from, by chapter id. */
  lastPagesIds: Record<number, { idPage: number | null }>
}

export type ChapterCompletion = {
  chapter_id: number
  chapter_number?: number
  chapter_title?: string
  user_habit_id?: number
  date: string
}

export type ModuleCompletion = { user_habit_id: number; date: string }

/** A chapter in a module list. */
type ChapterEntry = { id: number; chapter_number: number; type?: TypeChapter }

/** An entry of a course's module list, with the progress of every user habit that follows the course. */
export type CourseModule = {
  id: number
  version: number
  module_number: number
  chapters: ChapterEntry[]
  /** User habit id, then chapter id. The server may send [] for an empty map. */
  chapter_completions: Record<number, Record<number, ChapterCompletion>> | never[]
  /** By user habit id. */
  module_completions: Record<number, ModuleCompletion> | never[]
}

/** Course id, then course version. */
export type CourseModules = Record<number, Record<number, CourseModule[]>>

/** A module with all its pages. */
export type ModuleData = {
  id: number
  version: number
  title?: string
  module_number: number
  journey_title?: string
  journey_lighthouse_image?: string
  chapters: CourseChapter[]
}

export type CourseChapter = {
  id: number
  module_id: number
  title?: string
  journey_title?: string
  description?: string
  journey_active_icon?: string
  journey_inactive_icon?: string
  /** From 1, in the order of the module. */
  chapter_number: number
  type?: TypeChapter
  variant?: VariantChapter
  blocks: ChapterBlock[]
}

/** A module without its pages. Persisted, so that the next chapter can be offered right after the start. */
export type ModuleSummary = Omit<ModuleData, 'chapters'> & { chapters: ChapterSummary[] }
export type ChapterSummary = Omit<CourseChapter, 'blocks'>

export type ChapterBlock = { id: number; chapter_id: number; type?: TypeBlock; pages: CoursePage[] }

/** A module on the map of the journey. */
export type JourneyModule = {
  id: number
  module_number: number
  is_completed: boolean
  journey_title: string
  journey_lighthouse_image?: string
  chapters: JourneyChapter[]
}

export type JourneyChapter = {
  id: number
  chapter_number: number
  is_completed: boolean
  journey_title: string
  journey_active_icon: string
  journey_inactive_icon: string
}

/** A saved answer as returned by the server. */
export type SavedForm = { page_id: number; content: PageDraftContent }
