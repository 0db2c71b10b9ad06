import type { AppThunk } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { ChapterSummary, ModuleSummary } from '@/features/courses/state/records'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import { getDidStartedCourse } from '@/features/courses/state/journey-selectors'
import { canSkipMessage } from '@/features/courses/state/message-rules'
import { toCourse } from '@/features/courses/state/open-chapter'
import { trackCourseOpening } from '@/features/courses/state/opening-events'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { setSmallMessage, setVisibleSmallMessage } from './slice'
import { isTodayOpen } from './today-phase'

/** The chapter that a message offers, with its habit and module. */
export type CourseOffer = {
  userHabit: UserHabitMerged
  module: ModuleSummary
  chapter: ChapterSummary
  isLarge: boolean
}

const { coach_view } = AP.COACH.config

/** Whether the answers of the chapter configure the habit, for example its days or reward. */
export const isSettingsChapter = ({ type }: Pick<ChapterSummary, 'type'>) => !!type && type !== TYPES_CHAPTER.DEFAULT

/** Opens the offered chapter. Rejects if its pages can't be loaded. */
export const openOfferedChapter =
  ({ userHabit, module, chapter, isLarge }: CourseOffer): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const userHabitId = userHabit.id
    trackEvent(AC.COACH, AE.COACH.config.continue, {
      required: !canSkipMessage(chapter, userHabit),
      habit_id: userHabit.habit_id,
      custom: userHabit.is_custom,
      exercise_type: chapter.type,
      exercise_id: chapter.id,
      coach_view: isLarge ? coach_view.full : coach_view.compact,
      course_version: userHabit.base_course_version,
    })
    const isStarted = !!getDidStartedCourse(getState(), { userHabitId })
    trackCourseOpening({ source: AP.COURSE.source.today, habit: userHabit, module, chapter, isStarted })
    return dispatch(toCourse(userHabitId, chapter.chapter_number, module.id, { isWanted: isTodayOpen }))
  }

/** Minimises a large message permanently; hides small ones until the next start of the app. */
export const putOffOfferedChapter =
  ({ userHabit, chapter, isLarge }: CourseOffer): AppThunk =>
  dispatch => {
    if (isSettingsChapter(chapter)) {
      trackEvent(AC.COACH, isLarge ? AE.COACH.config.skip : AE.COACH.config.close, {
        habit_id: userHabit.habit_id,
        exercise_type: chapter.type,
        course_version: userHabit.base_course_version,
      })
    }
    dispatch(isLarge ? setSmallMessage(userHabit.id) : setVisibleSmallMessage(false))
  }
