import { VARIANTS_CHAPTER } from '@/features/courses/state/constants'
import type { CourseChapter } from '@/features/courses/state/records'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { HabitType, UserHabit } from '@/features/habits/state/records'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'

/** The first chapters of a course are required, so their message can't be skipped. */
export const canSkipMessage = (
  chapter: Pick<CourseChapter, 'chapter_number'> | null | undefined,
  userHabit: Pick<UserHabit, 'type' | 'required_chapters_count'> | null | undefined,
) => !chapter || (chapter.chapter_number ?? 0) > getRequireChaptersCount(userHabit)

/** Only short chapters get a large message: always while they are required, later until the person minimises it. */
export const isLargeMessage = (
  chapter: Pick<CourseChapter, 'variant'> | null | undefined,
  canSkip: boolean,
  isSmall: boolean,
  habitType: HabitType,
) => chapter?.variant === VARIANTS_CHAPTER.SHORT && (!canSkip || (!isSmall && habitType === TYPES_HABIT.HABIT))
