import type { AppThunk } from '@/app/store/state'
import { setFinishInitFirstSession } from '@/core/app-status/actions'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { waitAtMost } from '@/core/backend/background'
import { isUnauthorized } from '@/core/backend/remote-error'
import { untilLoaded } from '@/core/backend/until-loaded'
import { getZendeskTokenId } from '@/core/remote-config/selectors'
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
import { fetchHabitsTop, fetchTopRoutines } from '@/features/habits/state/top-lists'
import { fetchHabitReflectionQuestions } from '@/features/journal/state/questions'
import { sendMissingDetails } from '@/features/onboarding/state/personal-details'
import { startSupportDesk } from '@/features/profile/state/support-desk'
import { rescheduleAllNotifications } from '@/features/reminders/state/reschedule'
import { fetchMilestones, fetchMilestonesDays, fetchStatsProfile } from '@/features/statistics/state/loading'
import { whenStarted } from '@/platform/app-life/started'

type Load = () => AppThunk<Promise<unknown>>

/** Runs loads in parallel. Never rejects. */
const settle =
  (...loads: Load[]): AppThunk<Promise<PromiseSettledResult<unknown>[]>> =>
  dispatch =>
    Promise.allSettled(loads.map(load => dispatch(load())))

/** A new time zone can change the streaks, because they end at the person's midnight. */
const followTimeZone = (): AppThunk<Promise<unknown>> => async dispatch =>
  (await dispatch(reportTimeZone())) && dispatch(untilLoaded(fetchMilestones)())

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

/** Runs what needs several answers: once all have come, and again after one that has come late. */
const followLoads = (): AppThunk => (dispatch, getState) => {
  if (!getState().user.accessToken) return
  dispatch(initFirstSessionForHabits())
  void dispatch(settle(rescheduleAllNotifications))
  // These pictures belong to other screens, so the first screen gets the connection first.
  void whenStarted().then(() => dispatch(cachingAll()))
}

/** Each piece is asked for by itself until it has come: a lost answer delays nothing else and leaves no hole. */
const pieces = (...loads: Load[]) => loads.map(load => untilLoaded(load, followLoads))

const ownHabits = pieces(fetchUsersHabits, fetchInitDailyHabits)
const catalogue = pieces(fetchAllHabits)
const currentData = pieces(
  ...[fetchFeedLastUpdate, fetchCarousel, fetchHabitsCarousel, fetchSuperStories],
  ...[fetchDailyProgress, fetchStatsProfile, fetchMilestones, fetchMilestonesDays, followTimeZone],
  ...[fetchHabitReflectionQuestions, fetchAndUpdateProfile],
)
const coursesAndPictures = pieces(fetchModules, () => fetchHabitsCustomIcons(true), fetchVisualMotivation)
const otherScreens = pieces(fetchHabitsTop, fetchTopRoutines, sendMissingDetails)

/** Once the habits are there, Today waits this long for the rest, which would push its parts around later. */
const MOMENT = 1000

/**
 * Loads everything that the first screens need. Resolves as soon as Today can open: with the habits and their day, or
 * after two tries. Rejects only when the server no longer knows the session.
 */
export const initAppData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  trackEvent(AC.APP, AE.APP.data_load_start)
  void startSupportDesk({ authToken: getZendeskTokenId(getState()) })
  const habits = dispatch(settle(...ownHabits, ...catalogue))
  const rest = dispatch(settle(...coursesAndPictures, ...currentData, ...otherScreens))
  void Promise.all([habits, rest]).then(() => dispatch(followLoads()))

  const failures = (await habits).flatMap(outcome => (outcome.status === 'rejected' ? [outcome.reason] : []))
  const lostSession = failures.find(isUnauthorized)
  if (!lostSession) await waitAtMost(MOMENT, rest)
  trackEvent(AC.APP, AE.APP.data_load_finish)
  if (lostSession) throw lostSession
  if (!failures.length && getState().app.isFirstLoad) dispatch(setFinishInitFirstSession())
}

/** Reloads what other devices may have changed when the app returns to the foreground. Never rejects. */
export const updateAppData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Without an account each request would be refused as unauthorized, which would discard the onboarding answers.
  if (!getState().user.accessToken) return
  await dispatch(settle(...ownHabits, ...currentData, fetchReloadCalendarProgress))
  // Systems limit how many notifications can be planned; those delivered meanwhile leave room for later ones.
  void dispatch(settle(rescheduleAllNotifications))
}
