import type { AppThunk } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { waitAtMost } from '@/core/backend/background'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { fetchHabitStats } from '@/features/statistics/state/loading'
import { sendPageDraft } from './drafts'
import { fetchDailyProgress } from './loading'
import { canSkipMessage } from './message-rules'
import type { ChapterParams } from './open-chapter'
import type { CoursePage } from './page-records'
import { getRequestForReminder, getSettingsRequest } from './page-settings'
import { selectIsNeedMarkModuleAsCompleted } from './position-selectors'
import type { CourseChapter, ModuleData, PageDraftContent } from './records'
import { sendChapterComplete, sendModuleComplete } from './send-completions'

export type PageChangeInfo = {
  chapter: CourseChapter
  module: ModuleData
  /** The page that is left. */
  page: CoursePage
  pageIndex: number
  /** The next page completes the chapter. */
  isChapterCompletionPage: boolean
  isLastChapter: boolean
  isLastModule: boolean
  params?: { draft?: PageDraftContent } | null
  routeParams: Pick<ChapterParams, 'isPreview' | 'isFromSettings' | 'isRepeating'>
  userHabit: UserHabitMerged
  /** Whether the coach shows this chapter in its large message. */
  isLargeCoachMessage: boolean
}

type Request = AppThunk<Promise<unknown>>

function requestsForDraft({ chapter, page, userHabit, params }: PageChangeInfo): Request[] {
  const draft = params?.draft
  if (!draft) return []
  const setting = getSettingsRequest(chapter.type, userHabit, page, draft)
  const reminder = getRequestForReminder(userHabit, page, draft)
  // Answers that change a setting are stored in the habit, so they are only sent if later pages use them too.
  const isUsedAgain = draft.isSelectorAnswer && (draft.use_for_photo || draft.use_for_result)
  const { id } = page
  const form = id && (!setting || isUsedAgain) ? sendPageDraft(userHabit.id, chapter.id, id, draft) : null
  return [setting, reminder, form].filter(request => request !== null)
}

function trackChapterDone({ chapter, userHabit, isLargeCoachMessage }: PageChangeInfo) {
  if (!chapter.type) return
  const { full, compact } = AP.COACH.config.coach_view
  trackEvent(AC.COACH, AE.COACH.config_steps_n.done(chapter.chapter_number), {
    habit_id: userHabit.habit_id,
    required: !canSkipMessage(chapter, userHabit),
    exercise_type: chapter.type,
    course_version: userHabit.base_course_version,
    exercise_id: chapter.id,
    coach_view: isLargeCoachMessage ? full : compact,
  })
}

const orRefused = async (answer: Promise<unknown>) => {
  if (!(await answer)) throw new Error('The completion was refused')
}

const LONGEST_REFRESH = 2000

/** Reloads numbers for the following screens, without blocking the chapter for too long. */
const refresh = (work: Promise<unknown>) =>
  waitAtMost(
    LONGEST_REFRESH,
    work.catch(() => undefined),
  )

const completeChapter =
  ({ chapter, module, userHabit }: PageChangeInfo): Request =>
  async dispatch => {
    await orRefused(dispatch(sendChapterComplete(userHabit.id, module.id, chapter.id)))
    await refresh(dispatch(fetchDailyProgress()))
  }

const completeModule =
  ({ module, userHabit }: PageChangeInfo): Request =>
  dispatch =>
    orRefused(dispatch(sendModuleComplete(userHabit.id, module.id)))

/**
 * Sends everything that results from leaving a page: changed settings, the answer, completions of chapter and module.
 * All requests run in parallel. Rejects if one of them fails; the player then stays on the page.
 */
export const sendPageChanges =
  (info: PageChangeInfo): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isPreview, isRepeating, isFromSettings } = info.routeParams
    if (isPreview) return
    const requests = requestsForDraft(info)
    if (info.isChapterCompletionPage && !isRepeating) {
      trackChapterDone(info)
      requests.push(completeChapter(info))
      const isLastOpen = selectIsNeedMarkModuleAsCompleted(getState(), {
        userHabitId: info.userHabit.id,
        chapter: info.chapter,
      })
      if (isLastOpen || (info.isLastChapter && !isFromSettings)) requests.push(completeModule(info))
    }
    if (info.isLastChapter && info.isLastModule && info.pageIndex === 0 && !isRepeating)
      requests.push(dispatch => refresh(dispatch(fetchHabitStats(info.userHabit.id))))
    await Promise.all(requests.map(request => dispatch(request)))
  }
