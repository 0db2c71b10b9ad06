import type { AppAction, AppState, AppThunk } from '@/app/store/state'
import { getSessionNumber } from '@/core/analytics/facade'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { getHasUser } from '@/features/account/state/user-slice'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'
import { setVersion } from './version-slice'

type Slice = Record<string, any>
type OldState = Record<string, Slice>

const without = (slice: Slice, ...fields: string[]): Slice =>
  Object.fromEntries(Object.entries(slice).filter(([name]) => !fields.includes(name)))

/** Entries that are not records were not written by the app and are dropped. */
const mapValues = (record: Slice, change: (value: Slice) => Slice) =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => typeof value === 'object' && value !== null)
      .map(([key, value]) => [key, change(value)]),
  )

/**
 * The step at index n upgrades from version n to n + 1 and returns the slices that it changes. An installation whose
 * version is unknown may already have the new fields, so they stay where the old ones are missing.
 */
const steps: ((state: OldState) => OldState)[] = [
  ({ courses }) => ({
    courses: {
      ...without(courses, 'habitsCourseProgress'),
      habitsCourseInfo: courses.habitsCourseProgress ?? courses.habitsCourseInfo ?? {},
    },
  }),
  ({ user }) => ({
    user: {
      ...without(
        user,
        'backToCourseReminderTime',
        'hasBackToCourseNotify',
        'dailyReflectionReminderTime',
        'hasDailyReflectionNotify',
      ),
      back_to_course_reminder_time: user.backToCourseReminderTime ?? user.back_to_course_reminder_time ?? '10:00',
      has_back_to_course_notify: Boolean(user.hasBackToCourseNotify ?? user.has_back_to_course_notify),
      daily_reflection_reminder_time:
        user.dailyReflectionReminderTime ?? user.daily_reflection_reminder_time ?? '20:00',
      has_daily_reflection_notify: Boolean(user.hasDailyReflectionNotify ?? user.has_daily_reflection_notify),
    },
  }),
  ({ courses }) => ({
    courses: {
      ...courses,
      habitsCourseInfo: mapValues(courses.habitsCourseInfo, info => ({
        ...without(info, 'lastPageIndex'),
        lastPagesIds: {},
      })),
    },
  }),
  ({ tooltips }) => ({
    tooltips: {
      ...without(
        tooltips,
        'isHiddenTipForBookmark',
        'shownTodayTooltip',
        'shownTodayReflection',
        'hasFirstShownTodayReflection',
      ),
      finishBookmarkTooltip: tooltips.isHiddenTipForBookmark ?? tooltips.finishBookmarkTooltip,
    },
  }),
  ({ auth, user }) => ({ auth: { ...auth, secureYourDataShown: !user.is_guest_user } }),
  ({ habits }) => ({
    habits: { ...habits, lastOpenSelectHabits: habits.lastOpenSelectHabits || '2021-11-26 00:00:00' },
  }),
  ({ settings }) => ({ settings: { ...settings, userMuteVideo: settings.userMuteVideo ?? true } }),
  state => ({ 'firstSession[FLOW]': { ...state['firstSession[FLOW]'], isStarted: true, isFinished: true } }),
  ({ app }) => ({ app: { ...without(app, 'isFirstSession'), isFirstLoad: app.isFirstSession ?? app.isFirstLoad } }),
]

/** The version that the last step leads to. */
const CURRENT_VERSION = steps.length

/** Runs before the slices' reducers: upgrades the state of an earlier version. */
export function storeMigrations(state: AppState, action: AppAction): AppState {
  if (action.type !== ROOT_ACTIONS_TYPES.MIGRATION) return state
  const version = state.version.store ?? 0
  const open = version >= 0 ? steps.slice(version) : []
  const upgraded = open.reduce((old, step) => ({ ...old, ...step(old) }), state as unknown as OldState)
  return { ...upgraded, version: { ...state.version, store: CURRENT_VERSION } } as unknown as AppState
}

/** Somebody may close the app during its very first start, before the version is stored. */
const isNewInstallation = (state: AppState) =>
  getSessionNumber() === 0 || !(getHasUser(state) || getOnboardingIsCompleted(state))

/** Upgrades the state that an earlier version of the app has stored. A new installation has nothing to upgrade. */
export const migrationAction = (): AppThunk => (dispatch, getState) => {
  if (getState().version.store === null) dispatch(setVersion(isNewInstallation(getState()) ? CURRENT_VERSION : 0))
  // A newer version of the app may have been here. Its number stays, or it would run its steps twice.
  if ((getState().version.store ?? 0) < CURRENT_VERSION) dispatch({ type: ROOT_ACTIONS_TYPES.MIGRATION })
}
