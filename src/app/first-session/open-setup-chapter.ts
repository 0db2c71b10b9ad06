import type { AppState, AppThunk } from '@/app/store/state'
import { trackEventCourse } from '@/core/analytics/area-events'
import { AE, AP } from '@/core/analytics/names'
import { untilLoaded } from '@/core/backend/until-loaded'
import { readSteps } from '@/core/store/flow-state'
import { getDidStartedCourse, selectChapterToSetup } from '@/features/courses/state/journey-selectors'
import { fetchModules } from '@/features/courses/state/loading'
import { toCourse } from '@/features/courses/state/open-chapter'
import { getCourseOpeningParams } from '@/features/courses/state/opening-events'
import { getModules } from '@/features/courses/state/position-selectors'
import { selectCurrentModuleDataWithSprintf } from '@/features/courses/state/text-selectors'
import { getIsWithAnimation } from '@/features/habits/state/getters'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS, FIRST_SESSION_STORE_NAME } from '@/features/onboarding/state/first-session-steps'

const { SETUP } = FIRST_SESSION_FLOW_STEPS
/** The time in which Today fades in a new habit. Its first chapter opens after that. */
const PRESENTATION_MS = 2500

/** The step begins anew if the person has left Today meanwhile. Then only its newest run may open the chapter. */
let latestRun = 0

/**
 * Opens the chapter in which a new habit gets its days, time and place. If it cannot be loaded the session goes on
 * without it: the coach offers it again later.
 */
export const openSetupChapter =
  (userHabitId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const run = ++latestRun
    const isWanted = () => run === latestRun && readSteps(getState()[FIRST_SESSION_STORE_NAME]).current === SETUP
    const isPresented = wait(getIsWithAnimation(getState()) ? PRESENTATION_MS : 0)
    try {
      const chapter = await dispatch(untilLoaded(() => findChapter(userHabitId))())
      await isPresented
      if (!isWanted()) return
      if (!chapter) return void firstSessionFlowManager.skipCurrStep(SETUP)
      trackOpening(getState(), userHabitId, chapter.numberChapter)
      const options = { isFirstSessionSetup: true, isWanted }
      const open = () => toCourse(userHabitId, chapter.numberChapter, chapter.idModule, options)
      await dispatch(untilLoaded(open)())
    } catch {
      if (isWanted()) firstSessionFlowManager.skipCurrStep(SETUP)
    }
  }

const findChapter =
  (userHabitId: number): AppThunk<Promise<ReturnType<typeof selectChapterToSetup>>> =>
  async (dispatch, getState) => {
    const habit = selectUserHabit(getState(), { userHabitId })
    if (!getModules(getState(), { userHabitId }).length)
      await dispatch(fetchModules(habit?.base_course_id, habit?.base_course_version))
    return selectChapterToSetup(getState(), { userHabitId })
  }

function trackOpening(state: AppState, userHabitId: number, chapter_number: number) {
  const habit = selectUserHabit(state, { userHabitId })
  const params = {
    ...getCourseOpeningParams(AP.COURSE.source.first_session, habit),
    module_number: selectCurrentModuleDataWithSprintf(state, { userHabitId })?.module_number,
    chapter_number,
  }
  // On purpose the other way round than elsewhere, where "core_start" is the one that is sent only once.
  if (!getDidStartedCourse(state, { userHabitId })) trackEventCourse(AE.COURSE.core.open, params)
  trackEventCourse(AE.COURSE.core.start, params)
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))
