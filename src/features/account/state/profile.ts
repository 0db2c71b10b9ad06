import type { AppThunk } from '@/app/store/state'
import { setUserProperty } from '@/core/analytics/facade'
import { createAnswerOrder } from '@/core/store/answer-order'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { getOnboardingIsCompleted, setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { reminderSettingsChanged, userRenamed, type DailyReminder } from './announcements'
import type { ProfilePatch, UserProperty } from './records'
import { getProfileAPI, getTimeZone, putProfileAPI } from './requests'
import { setAuthData, updateUserData, type UserState } from './user-slice'

/** A profile that was requested before the last change is outdated. */
const order = createAnswerOrder<'profile'>()

const storeProfile =
  (change: ReturnType<typeof setAuthData | typeof updateUserData>): AppThunk =>
  (dispatch, getState) => {
    const { name } = getState().user
    dispatch(change)
    if (getState().user.name !== name) dispatch(userRenamed.announce())
  }

export const fetchAndUpdateProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isNewest = order.ask()
  const profile = await getProfileAPI()
  if (!isNewest('profile')) return dispatch(fetchAndUpdateProfile())
  dispatch(storeProfile(setAuthData(profile)))
  if (!profile.is_onboarding_finished) return dispatch(reportFinishedOnboarding())
  if (!getOnboardingIsCompleted(getState())) dispatch(setOnboardingCompletedAC(true))
}

/** Changes the account on the server, then in the store. */
export const updateProfile =
  (patch: ProfilePatch): AppThunk<Promise<unknown>> =>
  async dispatch => {
    const answer = await putProfileAPI(patch)
    order.change('profile')
    dispatch(storeProfile(updateUserData(patch)))
    return answer
  }

/** The first habit finishes the onboarding. Its creation reports that, but the request may have failed. */
const reportFinishedOnboarding = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (selectNotDeletedUserHabits(getState()).length) await dispatch(updateProfile({ is_onboarding_finished: true }))
}

/** Resolves to whether the server had another time zone. */
export const reportTimeZone = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const time_zone = getTimeZone()
  const hasChanged = getState().user.time_zone !== time_zone
  if (hasChanged) await dispatch(updateProfile({ time_zone }))
  return hasChanged
}

export const updateProfileName = (name: string) => updateProfile({ name })

/** For settings that stay on the device. */
export const updateProfileLocal = (patch: Partial<UserState>) => updateUserData(patch)

let lastWrite: Promise<unknown> = Promise.resolve()

/**
 * Sets a property for analytics and saves it in the account. Each request carries all properties, so they are sent one
 * after the other; parallel ones would overwrite each other.
 */
export const setUserPropertyConstant =
  (name: string, value: UserProperty): AppThunk =>
  (dispatch, getState) => {
    setUserProperty(name, String(value))
    const { id } = getState().user
    lastWrite = lastWrite
      .then(() => {
        const { data, id: presentId } = getState().user
        const isOtherAccount = id !== null && id !== presentId
        const userProperty = { ...data.userProperty, [name]: value }
        return isOtherAccount || dispatch(updateProfile({ data: { ...data, userProperty } }))
      })
      .catch(() => undefined)
  }

/** Sets a property for analytics only. */
export const setUserPropertyChangeable = (name: string, value: UserProperty) => (): void =>
  setUserProperty(name, String(value))

type Settings<Key extends keyof UserState> = Partial<Pick<UserState, Key>>

/** The settings of daily reminders stay on the device. The announcement lets `reminders` reschedule them. */
const editReminder =
  <Patch extends Partial<UserState>>(type: DailyReminder, switchName: keyof Patch) =>
  (patch: Patch): AppThunk =>
  dispatch => {
    dispatch(updateProfileLocal(patch))
    dispatch(reminderSettingsChanged.announce({ type, isSwitchedOn: patch[switchName] === true }))
  }

export const editCourseRemindNotification = editReminder<
  Settings<'back_to_course_reminder_time' | 'has_back_to_course_notify'>
>('back_to_course', 'has_back_to_course_notify')

export const editDailyReflectionRemindNotification = editReminder<
  Settings<'daily_reflection_reminder_time' | 'has_daily_reflection_notify'>
>('daily_reflection', 'has_daily_reflection_notify')

export const editNewInsightsNotification = editReminder<Settings<'hasNewInsightNotify'>>(
  'new_insight',
  'hasNewInsightNotify',
)
