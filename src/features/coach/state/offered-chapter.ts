/*
 * Works out which course chapter the coach can offer for a habit, and handles the two answers to
 * it: opening the chapter or putting it off. Both thunks compute the offer again from the store
 * when they run, so they act on the current chapter and do nothing if there is none. Putting off a
 * large message writes to smallMessages, which the next offer reads to decide its size.
 */
import type { AppState, AppThunk } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import { getDidStartedCourse } from '@/features/courses/state/journey-selectors'
import { canSkipMessage, isLargeMessage } from '@/features/courses/state/message-rules'
import { toCourse } from '@/features/courses/state/open-chapter'
import { trackCourseOpening } from '@/features/courses/state/opening-events'
import { selectActiveChapterNumber, selectCurrentModuleSummary } from '@/features/courses/state/position-selectors'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { setSmallMessage, setVisibleSmallMessage } from './slice'
import { isTodayOpen } from './today-phase'

const { coach_view } = AP.COACH.config

/** The next chapter of a habit's course. Null when the module is done or isn't loaded. */
export function getOfferedChapter(state: AppState, userHabitId: number) {
  const userHabit = selectUserHabit(state, { userHabitId })
  const module = selectCurrentModuleSummary(state, { userHabitId })
  const number = selectActiveChapterNumber(state, { userHabitId })
  // Matches by chapter_number, not by position in the array. If the active number is 4 and the
  // module holds chapters 1 to 3, nothing is found and the offer is null.
  const chapter = module?.chapters.find(({ chapter_number }) => chapter_number === number)
  if (!userHabit || !module || !chapter) return null
  // A new object on each call, so comparing two offers by reference reports a change even when the
  // fields are equal.
  return {
    userHabit,
    module,
    chapter,
    /** The answers of the chapter configure the habit, for example its days or reward. */
    isSettings: !!chapter.type && chapter.type !== TYPES_CHAPTER.DEFAULT,
    canSkip: canSkipMessage(chapter, userHabit),
    isLarge: isLargeMessage(chapter, userHabit, userHabitId in state.coach.smallMessages),
  }
}

export type OfferedChapter = NonNullable<ReturnType<typeof getOfferedChapter>>

/** Rejects if the chapter's pages can't be loaded. */
export const openOfferedChapter =
  (userHabitId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const offer = getOfferedChapter(getState(), userHabitId)
    if (!offer) return
    const { userHabit, module, chapter, canSkip, isLarge } = offer
    // Tracked before the chapter is opened, so the event is sent even if loading the pages then
    // fails.
    trackEvent(AC.COACH, AE.COACH.config.continue, {
      required: !canSkip,
      habit_id: userHabit.habit_id,
      custom: userHabit.is_custom,
      exercise_type: chapter.type,
      exercise_id: chapter.id,
      coach_view: isLarge ? coach_view.full : coach_view.compact,
      course_version: userHabit.base_course_version,
    })
    // Read before toCourse is dispatched, so it describes the course as it was before this
    // opening.
    const isStarted = !!getDidStartedCourse(getState(), { userHabitId })
    trackCourseOpening({ source: AP.COURSE.source.today, habit: userHabit, module, chapter, isStarted })
    await dispatch(toCourse(userHabitId, chapter.chapter_number, module.id, { isWanted: isTodayOpen }))
  }

/** Minimises a large message permanently; hides small ones until the next start of the app. */
export const putOffOfferedChapter =
  (userHabitId: number): AppThunk =>
  (dispatch, getState) => {
    const offer = getOfferedChapter(getState(), userHabitId)
    if (!offer) return
    const { userHabit, chapter, isSettings, isLarge } = offer
    if (isSettings) {
      trackEvent(AC.COACH, isLarge ? AE.COACH.config.skip : AE.COACH.config.close, {
        habit_id: userHabit.habit_id,
        exercise_type: chapter.type,
        course_version: userHabit.base_course_version,
      })
    }
    // The two actions differ in scope: the first marks only this habit, the second switches one
    // flag that all habits share.
    dispatch(isLarge ? setSmallMessage(userHabitId) : setVisibleSmallMessage(false))
  }
