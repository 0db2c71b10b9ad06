import type { AppThunk } from '@/app/store/state'
import { setFinishInitFirstSession } from '@/core/app-status/actions'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { connected } from '@/core/backend/connection'
import { isAborted, isUnauthorized, RemoteError } from '@/core/backend/remote-error'
import { isServerFault, withSecondTry } from '@/core/backend/second-try'
import { getZendeskTokenId } from '@/core/remote-config/selectors'
import { t } from '@/core/texts'
import { fetchAndUpdateProfile, reportTimeZone } from '@/features/account/state/profile'
import { setReadInstruction } from '@/features/courses/state/slice'
import { fetchDailyProgress, fetchInitDailyHabits, fetchModules } from '@/features/courses/state/loading'
import { cachingAll } from '@/features/courses/state/prefetch'
import { fetchCarousel, fetchFeedLastUpdate, fetchHabitsCarousel } from '@/features/discover/state/feed'
import { fetchSuperStories } from '@/features/discover/state/stories'
import { fetchReloadCalendarProgress } from '@/features/habits/state/calendar-actions'
import {
  fetchAllHabits,
  fetchHabitsCustomIcons,
  fetchUsersHabits,
  fetchVisualMotivation,
} from '@/features/habits/state/loading'
import type { UserHabit } from '@/features/habits/state/records'
import { fetchHabitsTop, fetchTopRoutines } from '@/features/habits/state/top-lists'
import { fetchHabitReflectionQuestions } from '@/features/journal/state/questions'
import { sendMissingDetails } from '@/features/onboarding/state/personal-details'
import { startSupportDesk } from '@/features/profile/state/support-desk'
import { rescheduleAllNotifications } from '@/features/reminders/state/reschedule'
import { fetchMilestones, fetchMilestonesDays, fetchStatsProfile } from '@/features/statistics/state/loading'
import { whenStarted } from '@/platform/app-life/started'
import { hideNotificationError } from '@/ui/dialogs/banner'

type Load = () => AppThunk<Promise<unknown>>

/** Loaded at the start, and again whenever the person returns to the app. */
const currentData: Load[] = [
  ...[fetchFeedLastUpdate, fetchCarousel, fetchHabitsCarousel, fetchSuperStories],
  ...[withSecondTry(fetchInitDailyHabits), fetchDailyProgress],
  ...[fetchStatsProfile, withSecondTry(fetchMilestones), fetchMilestonesDays],
]

/** Runs loads in parallel. Never rejects. */
const settle =
  (...loads: Load[]): AppThunk<Promise<PromiseSettledResult<unknown>[]>> =>
  dispatch =>
    Promise.allSettled(loads.map(load => dispatch(load())))

/** Loads everything that the first screens need. Rejects only when the server no longer knows the session. */
export const initAppData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  trackEvent(AC.APP, AE.APP.data_load_start)
  await dispatch(reportTimeZone())
  const settling = dispatch(settle(fetchHabitsGroup, ...currentData, connectSupportDesk))
  void dispatch(settle(fetchHabitsTop, fetchTopRoutines))

  const outcomes = await settling
  const lostSession = outcomes.find(outcome => outcome.status === 'rejected' && isUnauthorized(outcome.reason))
  trackEvent(AC.APP, AE.APP.data_load_finish)
  if (lostSession) throw (lostSession as PromiseRejectedResult).reason

  const [habits] = outcomes
  // Without the habits `initFirstSessionForHabits` has not run, so the next load has to count as the first one again.
  if (getState().app.isFirstLoad && habits.status === 'fulfilled') dispatch(setFinishInitFirstSession())
  void dispatch(
    settle(rescheduleAllNotifications, fetchHabitReflectionQuestions, fetchAndUpdateProfile, sendMissingDetails),
  )
  // A connection that breaks off for less than a second counts as never lost, so nothing else would load this again.
  if (outcomes.some(outcome => outcome.status === 'rejected' && isLost(outcome.reason)))
    void whenStarted().then(() => dispatch(updateAppData()))
}

/** Reloads what other devices may have changed when the app returns to the foreground. Never rejects. */
export const updateAppData = (): AppThunk<Promise<PromiseSettledResult<unknown>[]>> => async (dispatch, getState) => {
  // Without an account each request would be refused as unauthorized, which would discard the onboarding answers.
  if (!getState().user.accessToken) return []
  await dispatch(reportTimeZone())
  const loads = [fetchUsersHabits, ...currentData, fetchHabitReflectionQuestions, fetchReloadCalendarProgress]
  const outcomes = await dispatch(settle(...loads))
  // Systems limit how many notifications can be planned; those delivered meanwhile leave room for later ones.
  void dispatch(settle(rescheduleAllNotifications, fetchAndUpdateProfile))
  return outcomes
}

const fetchHabitsGroup = (): AppThunk<Promise<void>> => async dispatch => {
  const [userHabits, catalogue, customIcons, , pictures] = await Promise.all([
    dispatch(fetchOwnHabits()),
    dispatch(fetchAllHabits()),
    dispatch(fetchHabitsCustomIcons(true)),
    dispatch(withSecondTry(fetchModules)()),
    dispatch(fetchVisualMotivation()),
  ])
  dispatch(initFirstSessionForHabits())
  const { categories, habits, routines } = catalogue
  // These pictures belong to other screens, so the first screen gets the connection first.
  whenStarted()
    .then(() => dispatch(cachingAll(userHabits, categories, habits, routines, customIcons, pictures)))
    .catch(() => undefined)
}

/** If the device has no habits stored, a failure would look like an empty day: the message says that loading failed. */
const fetchOwnHabits = (): AppThunk<Promise<UserHabit[]>> => async (dispatch, getState) => {
  const isEmpty = () => !Object.keys(getState().habits.userHabits).length
  const wasEmpty = isEmpty()
  try {
    const habits = await dispatch(withSecondTry(fetchUsersHabits)())
    if (wasEmpty) hideNotificationError()
    return habits
  } catch (error) {
    const isTooLate = isAborted(error) && getState().user.accessToken !== null
    if (isEmpty() && (isTooLate || isServerFault(error))) connected().showError(t('HABIT_ERRORS.NOT_LOADED'))
    throw error
  }
}

const connectSupportDesk = (): AppThunk<Promise<unknown>> => (_, getState) =>
  startSupportDesk({ authToken: getZendeskTokenId(getState()) })

/** For habits that are new to the device: a course that was finished elsewhere gets no congratulation here. */
const initFirstSessionForHabits = (): AppThunk => (dispatch, getState) => {
  const { courses, habits } = getState()
  for (const { id, base_course_id, base_course_version } of Object.values(habits.userHabits)) {
    const modules = courses.modules[base_course_id]?.[base_course_version]
    const { didReadInstruction, didStarted } = courses.habitsCourseInfo[id] ?? {}
    if (didReadInstruction || didStarted || !modules) continue
    if (modules.every(module => module.module_completions[id])) dispatch(setReadInstruction(id))
  }
}

const isLost = (error: unknown) => error instanceof RemoteError && !error.status && !isAborted(error)
