/*
 * Turns a tap on a notification into at most one opened screen. The payload is first reduced to a
 * type, a title index and a habit id; then the tap waits for the app to be ready and passes the
 * checks of onboarding and first session, and only then is it tracked and handed to a switch over
 * the type. From there separate helpers open the tracking sheet, a reflection or the next chapter
 * of a course. What the store holds at that late moment decides, so a tap can be tracked and still
 * open nothing.
 */
import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEventCourse, trackNotificationOpen } from '@/core/analytics/area-events'
import { trackEvent } from '@/core/analytics/track-event'
import { isReadyApplication } from '@/core/app-status/readiness'
import { DATE_FORMAT } from '@/core/dates/constants'
import { today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_NOTIFICATION } from '@/features/account/state/notification-types'
import { toCourse } from '@/features/courses/state/open-chapter'
import { getCourseOpeningParams } from '@/features/courses/state/opening-events'
import { selectHabitForNavigateToCourse } from '@/features/courses/state/all-courses-selectors'
import { selectActiveChapterNumber } from '@/features/courses/state/position-selectors'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { setIdHabitForChoice } from '@/features/habits/state/slice'
import { selectUserHabitEvenDeleted, selectUserHabitsWithDataHabits } from '@/features/habits/state/selectors'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { transformReflectionForCreate } from '@/features/journal/state/drafts'
import {
  getIsFinishedFirstSession,
  getIsWaitingFirstSession,
} from '@/features/onboarding/state/first-session-selectors'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'
import { markComplete } from '@/features/reminders/state/mark-complete'
import type { PlannedNotification } from '@/features/reminders/state/records'
import type { NotificationPayload } from '@/platform/notifications/types'
import { showNotificationError } from '@/ui/dialogs/banner'

type Habit = UserHabitMerged | null | undefined

/**
 * Opens the screen that a tapped reminder is about, once the app has settled after its start. `button` is its only one,
 * "Mark Complete", if that was pressed.
 */
export const handleNotificationTap =
  (payload: NotificationPayload = {}, button?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { type, indexTitle, userHabitId } = readPayload(payload)
    if (!type) return
    await isReadyApplication()
    // During the onboarding there is no account yet, and so nothing to open.
    if (!getOnboardingIsCompleted(getState())) return
    // Only the app's own reminders have a button.
    const done = button ? (payload.data as PlannedNotification) : null
    // Checks the habit off before the first session is looked at, so the button counts even if the
    // tap opens no screen. It is not awaited: the screen does not wait for it.
    if (done) void dispatch(markComplete(done))
    // Goes on if the first session is finished or still waiting; in any other state the tap is
    // neither tracked nor followed.
    if (!getIsFinishedFirstSession(getState()) && !getIsWaitingFirstSession(getState())) return
    const isRemote = type === TYPES_NOTIFICATION.REMOTE_PUSH
    trackNotificationOpen(isRemote ? type : `${type}_${indexTitle + 1}`)
    // For a pressed button the day comes from the reminder: "2026-03-23 23:50" becomes
    // "2026-03-23". Otherwise `day` is undefined, and the default in `openTracking` puts today in
    // its place.
    dispatch(openScreenOf(type, userHabitId, done?.date.slice(0, DATE_FORMAT.length)))
  }

/** A payload may come from a server or an older version of the app. */
function readPayload({ type, data }: NotificationPayload) {
  // Null and undefined become an empty object, and a string simply has neither property, so odd
  // data falls back to -1 and no habit instead of throwing. Of several habits only the first
  // counts: [7, 8] gives 7.
  const { indexTitle, habits } = (data ?? {}) as Record<string, unknown>
  return {
    type: typeof type === 'string' ? type : '',
    indexTitle: Number.isInteger(indexTitle) ? (indexTitle as number) : -1,
    userHabitId: Array.isArray(habits) && Number.isInteger(habits[0]) ? (habits[0] as number) : undefined,
  }
}

/**
 * Where people write or answer something. Every other reminder opens its screen above these, but Discover is a tab, and
 * would close them.
 */
const UNFINISHED: RouteName[] = [
  ROUTES.ADD_HABIT_NAME,
  ROUTES.CHAPTER,
  ROUTES.CONTACT_US,
  ROUTES.EDIT_NAME,
  ROUTES.HABIT_EDIT,
  ROUTES.INSIGHT_ARTICLE,
  ROUTES.REFLECTION_SETTINGS_DAY,
  ROUTES.REFLECTION_SETTINGS_HABIT,
  ROUTES.RESET_PASSWORD,
  ROUTES.SIGN_IN,
  ROUTES.SIGN_UP,
  ROUTES.TEXT_INPUT,
  ROUTES.VISUAL_MOTIVATION,
]

const openScreenOf =
  (type: string, userHabitId?: number, day?: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    // A type without a case here, such as a remote push, has been tracked by now and opens
    // nothing.
    switch (type) {
      case TYPES_NOTIFICATION.NEW_INSIGHT:
        if (UNFINISHED.some(navigationService.isOpen)) return
        trackEvent(AC.INSIGHT, AE.INSIGHT.feed.open, { source: 'notification' })
        return navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.INSIGHTS))
      case TYPES_NOTIFICATION.HABIT_HOOK:
      case TYPES_NOTIFICATION.HABIT_REMIND:
      case TYPES_NOTIFICATION.ROUTINE_REMIND:
        return dispatch(openTracking(userHabitId, day))
      case TYPES_NOTIFICATION.HABIT_REFLECTION:
      case TYPES_NOTIFICATION.ROUTINE_REFLECTION:
        // Without an id, or with one that matches no habit, no reflection is started and no start
        // event is sent.
        if (userHabitId) navigateToReflection(type, selectUserHabitEvenDeleted(state, { userHabitId }))
        return
      case TYPES_NOTIFICATION.DAILY_REFLECTION:
        return navigateToReflection(type)
      case TYPES_NOTIFICATION.COURSE_DELAY: {
        // The habit in the payload plays no part here: the first one of the list is taken. An
        // empty list gives undefined, with which `openNextChapter` does nothing.
        const [habit] = selectUserHabitsWithDataHabits(state)
        trackEventCourse(AE.COURSE.core.start, getCourseOpeningParams('notification', habit))
        return dispatch(openNextChapter(habit))
      }
      case TYPES_NOTIFICATION.BACK_TO_COURSE:
        return dispatch(openNextChapter(selectHabitForNavigateToCourse(state)))
    }
  }

/** Opens nothing if the habit of the reminder has been deleted. */
const openTracking =
  (userHabitId?: number, day = today()): AppThunk =>
  (dispatch, getState) => {
    const exists = selectUserHabitsWithDataHabits(getState()).some(habit => habit.id === userHabitId)
    if (!userHabitId || !exists) return
    dispatch(setIdHabitForChoice(userHabitId))
    // The sheet opens on the day that Today shows.
    dispatch(setActiveDay(day))
    // An open sheet may show another day, for example since last evening.
    const isOpen = navigationService.getCurrentRoute()?.name === ROUTES.TRACK_HABIT_MODAL
    // The chosen method is called without its object, so `replace` and `openAbove` must work
    // without `this`.
    const open = isOpen ? navigationService.replace : navigationService.openAbove
    open(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany: null })
  }

const openNextChapter =
  (habit: Habit): AppThunk =>
  (dispatch, getState) => {
    // Null means that there is no chapter to open. The check below compares with null, so that a
    // chapter number of 0 would not be taken for a missing one.
    const number = habit ? selectActiveChapterNumber(getState(), { userHabitId: habit.id }) : null
    if (!habit || number === null) return
    // Somebody who is in a chapter has come back to the course already.
    const isWanted = () => navigationService.getCurrentRoute()?.name !== ROUTES.CHAPTER
    // `isWanted` is a function so that the route is read when `toCourse` asks, not at the tap.
    // Nobody awaits this promise, so a failure has to end here, in a banner.
    dispatch(toCourse(habit.id, number, null, { isWanted, isFromReminder: true })).catch(() =>
      showNotificationError({ text: t('JOURNEY.NOT_OPENED') }),
    )
  }

function navigateToReflection(type: string, habit?: Habit) {
  const isDay = type === TYPES_NOTIFICATION.DAILY_REFLECTION
  // Has to come before the tracking: a habit reflection whose habit was not found must not count
  // as started.
  if (!isDay && !habit) return
  trackReflectionEvents(habit)
  const date = new Date()
  if (isDay) {
    const data = { date, subtitle: t('REFLECTION.LIST.DAILY_REFLECTION') }
    navigationService.openAbove(ROUTES.REFLECTION_SETTINGS_DAY, { data })
  } else if (habit) {
    const data = transformReflectionForCreate(habit, { date })
    navigationService.openAbove(ROUTES.REFLECTION_SETTINGS_HABIT, { data })
  }
}

function trackReflectionEvents(habit?: Habit) {
  // A daily reflection has no habit; spreading undefined adds no keys, so only `source` and the
  // type "day" are sent.
  const params = {
    source: 'notification',
    ...(habit && { habit_id: habit.habit_id, custom: habit.is_custom }),
    reflection_type: typeof habit?.id === 'number' ? 'habit' : 'day',
  }
  trackEvent(AC.REFLECTION, AE.REFLECTION.start.open, params)
  trackEvent(AC.REFLECTION, AE.REFLECTION.start.success, params)
}
