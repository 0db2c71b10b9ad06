import { trackEventCourse } from '@/core/analytics/area-events'
import type { EventParams } from '@/core/analytics/hub'
import { AE } from '@/core/analytics/names'
import type { CoursePage } from '@/features/courses/state/page-records'
import type { ModuleData } from '@/features/courses/state/records'
import type { UserHabitMerged } from '@/features/habits/state/records'

type Shown = {
  module: ModuleData
  chapterIndex: number
  page?: CoursePage
  userHabit?: UserHabitMerged | null
}

/** Event parameters in groups, from the habit to the page. Each group includes the previous one. */
export function getAnalyticParams({ module, chapterIndex, page, userHabit }: Shown) {
  const chapter_number = chapterIndex + 1
  const chapter_id = module.chapters.find(chapter => chapter.chapter_number === chapter_number)?.id
  const ofModule = { module_id: module.id }
  const ofChapter = { module_number: module.module_number, chapter_id }

  const habit = { habit_id: userHabit?.habit_id, custom: userHabit?.is_custom }
  const loader = { course_version: module.version, course_id: userHabit?.base_course_id }
  const core = { ...habit, ...loader }
  return {
    habit,
    loader,
    core,
    module: { ...core, ...ofModule },
    chapter: { ...core, ...ofModule, ...ofChapter },
    page: { ...core, ...ofModule, ...ofChapter, chapter_number, page_id: page?.id, page_type: page?.type },
    transition: { ...loader, ...ofModule, ...ofChapter, chapter_number },
    /** The source for the events of a habit's reminder. */
    sourceHabitReminder: 'course',
  }
}

export type CourseEventParams = ReturnType<typeof getAnalyticParams>

type Numbers = { currentPage?: number; moduleNumber: number; numberChapter: number }

/** Event names with numbers, such as "page_2_open" for the second page. */
export function getComputedEvents({ currentPage = 0, moduleNumber, numberChapter }: Numbers) {
  const { module, chapter, page } = AE.COURSE
  const numberPage = currentPage + 1
  return {
    module: { start: module.start(moduleNumber), finish: module.finish(moduleNumber) },
    chapter: { start: chapter.start(numberChapter), finish: chapter.finish(numberChapter) },
    page: {
      open: page.open(numberPage),
      back: page.back(numberPage),
      close: page.close(numberPage),
      success: page.success(numberPage),
      skip: page.skip(numberPage),
    },
  }
}

/** Tracks the event if it has a name. */
export function trackCourseEventWithCheck(event?: string, params?: EventParams) {
  if (event) trackEventCourse(event, params)
}
