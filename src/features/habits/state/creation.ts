import type { AppState, AppThunk } from '@/app/store/state'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { AE } from '@/core/analytics/names'
import { inBackground, waitAtMost } from '@/core/backend/background'
import { connected } from '@/core/backend/connection'
import { isRefusal } from '@/core/backend/remote-error'
import { requestErrorReporter } from '@/core/backend/request-error-reporter'
import { today } from '@/core/dates/date'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { t } from '@/core/texts'
import { setUserPropertyChangeable, updateProfile } from '@/features/account/state/profile'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import { renewDailyHabits, fetchModules } from '@/features/courses/state/loading'
import { selectCurrentModuleId } from '@/features/courses/state/position-selectors'
import { createCourseHabit } from '@/features/courses/state/slice'
import { ZERO_MILESTONE } from '@/features/statistics/state/milestone-steps'
import { setMilestones } from '@/features/statistics/state/slice'
import { habitCreated } from './announcements'
import { fetchCalendarProgressToToday } from './calendar-actions'
import { getActiveDay, getDayProgress } from './calendar-selectors'
import { setActiveDay, setProgress } from './calendar-slice'
import { selectFirstHabitOrRoutine } from './catalogue-selectors'
import { transformHabitForCreate } from './creation-body'
import { getEventTarget } from './event-target'
import { getBaseCourseVersionForTest, getUserHabitDraft } from './getters'
import type { UserHabit, UserHabitCreateBody, UserHabitDraft } from './records'
import { getUsersHabitsAPI, postAddHabitAPI } from './requests'
import { selectUserHabit, selectHasNeverHadHabit, selectNotDeletedUserHabits } from './selectors'
import { addUserHabit, createUserHabitDraftAC, setIdHabitForChoice } from './slice'

let running: Promise<boolean> | undefined

/**
 * Creates the habit of the draft. Resolves to whether it was created and never rejects; on failure the draft is kept
 * and an error is shown. A second call returns the running promise.
 */
export const sendUserHabitAction = (): AppThunk<Promise<boolean>> => (dispatch, getState) => {
  if (running) return running
  const longestWait = selectHasNeverHadHabit(getState()) ? LONGEST_WAIT_FOR_FIRST : LONGEST_WAIT
  const adding = dispatch(addFromDraft())
  const result = adding.then(async userHabit => {
    // Allows adding another habit while the course of this one loads.
    running = undefined
    if (userHabit) await dispatch(prepareNewHabit(userHabit, longestWait)).catch(report)
    return !!userHabit
  })
  running = result
  return result
}

/** Creates the habit that the remote configuration suggests as the first one. */
export const createFirstHabit = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const record = selectFirstHabitOrRoutine(getState())
  if (record) {
    dispatch(createUserHabitDraftAC(record))
    return dispatch(sendUserHabitAction())
  }
  connected().showError(t('HABIT_ERRORS.NOT_ADDED'))
  return false
}

const report = (error: unknown) =>
  requestErrorReporter.sendErrorInFirebaseErrorCreateHabit(error instanceof Error ? error : new Error(String(error)))

/** After a creation the draft is an empty object, which isn't a habit. */
const isHabit = (draft: UserHabitDraft | null): draft is UserHabitDraft => !!(draft?.habit_id || draft?.name)

/** If only the answer was lost, the server has the habit, and adding it again would make two. */
async function findAdded({ creation_datetime }: UserHabitCreateBody, error: unknown) {
  const habits = isRefusal(error) ? [] : await getUsersHabitsAPI()
  const added = habits.find(habit => habit.creation_datetime === creation_datetime)
  if (!added) throw error
  return added
}

const addFromDraft = (): AppThunk<Promise<UserHabit | null>> => async (dispatch, getState) => {
  const before = getState()
  const draft = getUserHabitDraft(before)
  if (!isHabit(draft)) return null
  const body = transformHabitForCreate(draft, selectRemoteCourseParams(before), getBaseCourseVersionForTest(before))
  let userHabit: UserHabit
  try {
    userHabit = await postAddHabitAPI(body).catch(error => findAdded(body, error))
  } catch (error) {
    report(error)
    connected().showError(t('HABIT_ERRORS.NOT_ADDED'))
    return null
  }
  // Clears the draft at once, so that a later failure can't lead to adding the habit twice.
  dispatch(createUserHabitDraftAC())
  await dispatch(finishCreation(userHabit, draft, before)).catch(report)
  return userHabit
}

/** Updates everything that depends on the list of habits. */
const finishCreation =
  (userHabit: UserHabit, draft: UserHabitDraft, before: AppState): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isFirst = selectHasNeverHadHabit(before)
    const date = today()
    if (getActiveDay(before) !== date) dispatch(setActiveDay(date))
    // A day with nothing to do counts as complete. Now there is something, even before the server has been asked.
    if (getDayProgress(getState(), date)?.progress === null) dispatch(setProgress({ [date]: { date, progress: 0 } }))
    dispatch(createCourseHabit(userHabit.id))
    dispatch(addUserHabit(userHabit))
    dispatch(setMilestones({ [userHabit.id]: ZERO_MILESTONE }))
    const { category, ids } = getEventTarget(userHabit)
    void trackEventCounter(category, AE.COUNTER.add, { ...ids, category_id: draft.category_id ?? null })
    dispatch(setUserPropertyChangeable('active_habits', selectNotDeletedUserHabits(getState()).length))
    inBackground(dispatch(fetchCalendarProgressToToday()))
    inBackground(dispatch(renewDailyHabits()))
    if (isFirst) inBackground(dispatch(updateProfile({ is_onboarding_finished: true })))
    dispatch(habitCreated.announce({ userHabit, isFirst }))
  }

/** After this time the new habit is shown while its course still loads. */
const LONGEST_WAIT = 2000
/** The set-up of the first habit opens by itself, and would cover what the person has begun meanwhile. */
const LONGEST_WAIT_FOR_FIRST = 20_000

/** Preloads the habit's icons and first chapter, then makes Today show the habit. */
const prepareNewHabit =
  (userHabit: UserHabit, longestWait: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = userHabit
    const habit = selectUserHabit(getState(), { userHabitId: id })
    const icons = [habit, ...(habit?.jobs ?? [])].flatMap(item => [item?.icon_active, item?.icon_inactive])
    icons.forEach(url => url && inBackground(downloadAndCacheUrl(url)))

    await waitAtMost(longestWait, dispatch(loadFirstChapter(userHabit)).catch(report))
    dispatch(setIdHabitForChoice(id, true))
  }

const loadFirstChapter =
  ({ id, base_course_id, base_course_version }: UserHabit): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchModules(base_course_id, base_course_version))
    const idModule = selectCurrentModuleId(getState(), { userHabitId: id })
    const options = { userHabitId: id, idCourse: base_course_id, version: base_course_version }
    await dispatch(cachingChapter(idModule, TYPES_CHAPTER_LOADING.CURRENT, options))
  }
