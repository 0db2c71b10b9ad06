import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { UserHabit } from '@/features/habits/state/records'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'
import { VARIANTS_CHAPTER } from './constants'
import type { CourseChapter } from './records'

type Chapter = Pick<CourseChapter, 'chapter_number' | 'variant'> | null | undefined
type Habit = Pick<UserHabit, 'type' | 'required_chapters_count'> | null | undefined

/** The first chapters of a course are required, so their message can't be skipped. */
export const canSkipMessage = (chapter: Chapter, userHabit: Habit) =>
  !chapter || (chapter.chapter_number ?? 0) > getRequireChaptersCount(userHabit)

/** Only short chapters get a large message: always while they are required, later until the person minimises it. */
export const isLargeMessage = (chapter: Chapter, userHabit: Habit, isSmall: boolean) =>
  chapter?.variant === VARIANTS_CHAPTER.SHORT &&
  (!canSkipMessage(chapter, userHabit) || (!isSmall && userHabit?.type === TYPES_HABIT.HABIT))
