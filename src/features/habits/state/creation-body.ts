import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import type { RemoteCourseParams } from '@/core/remote-config/defaults'
import { TYPES_HABIT } from './habit-constants'
import type { UserHabitCreateBody, UserHabitDraft } from './records'

/** The key of custom habits in the remote maps of courses. */
const CUSTOM_KEY = -1

/**
 * The request body for a new habit. The remote parameters choose its course; `version` overrides the course version.
 */
export function transformHabitForCreate(
  draft: UserHabitDraft,
  params: RemoteCourseParams,
  version?: number | null,
): UserHabitCreateBody {
  const isRoutine = draft.type === TYPES_HABIT.ROUTINE
  const key = draft.habit_id ?? CUSTOM_KEY
  const courseIds = isRoutine ? params.routineCourseId : params.habitCourseId
  const versions = isRoutine ? params.routineCourseVersion : params.habitCourseVersion
  return {
    habit_id: draft.habit_id ?? null,
    ...(!draft.id && { name: draft.name ?? undefined, icon_id: draft.icon_id ?? undefined }),
    creation_datetime: formatDate(new Date(), DATE_TIME_FULL_FORMAT),
    base_course_id: courseIds[key] ?? (isRoutine ? params.routineBaseCourseId : params.habitBaseCourseId),
    base_course_version:
      version || (versions[key] ?? (isRoutine ? params.routineBaseCourseVersion : params.habitBaseCourseVersion)),
    required_chapters_count:
      (isRoutine ? params.routineBaseCountRequiredShortChapter : params.habitBaseCountRequiredShortChapter) ?? 0,
  }
}
