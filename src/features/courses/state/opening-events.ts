import { trackEventCourse } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import type { UserHabitMerged } from '@/features/habits/state/records'

/** The parameters of the events "core_start" and "core_open". `source` says where the person opened the course. */
export const getCourseOpeningParams = (source: string, habit: UserHabitMerged | null | undefined) => ({
  source,
  habit_id: habit?.habit_id,
  custom: habit?.is_custom,
  course_version: habit?.base_course_version,
  course_id: habit?.base_course_id,
})

type Opening = {
  source: string
  habit: UserHabitMerged | null
  module: { module_number: number }
  chapter: { chapter_number: number }
  /** Whether the person has opened the course before. */
  isStarted: boolean
}

/** Must be called before the chapter opens, because the chapter's own events come after these. */
export function trackCourseOpening({ source, habit, module, chapter, isStarted }: Opening) {
  const course = getCourseOpeningParams(source, habit)
  if (!isStarted) trackEventCourse(AE.COURSE.core.start, course)
  const { module_number } = module
  const { chapter_number } = chapter
  trackEventCourse(AE.COURSE.core.open, { ...course, module_number, chapter_number })
}
