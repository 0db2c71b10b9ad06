import type { AppThunk } from '@/app/store/state'
import { setUserProperty } from '@/core/analytics/facade'
import { createAnswerOrder } from '@/core/store/answer-order'
import { getOnboardingIsCompleted, setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { reminderSettingsChanged, userRenamed, type DailyReminder } from './announcements'
import type { ProfilePatch, UserProperty } from './records'
import { getProfileAPI, putProfileAPI } from './requests'
import { setAuthData, updateUserData, type UserState } from './user-slice'

/** A profile that was asked for before a change knows nothing of it. */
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
  if (!isNewest('profile')) return
  dispatch(storeProfile(setAuthData(profile)))
  if (profile.is_onboarding_finished && !getOnboardingIsCompleted(getState())) dispatch(setOnboardingCompletedAC(true))
}

/** Changes the account on the server first, and here once that has succeeded. */
export const updateProfile =
  (patch: ProfilePatch): AppThunk<Promise<unknown>> =>
  async dispatch => {
    const answer = await putProfileAPI(patch)
    order.change('profile')
    dispatch(storeProfile(updateUserData(patch)))
    return answer
  }

export const updateProfileName = (name: string) => updateProfile({ name })

/** For what belongs to the device alone. */
export const updateProfileLocal = (patch: Partial<UserState>) => updateUserData(patch)

let lastWrite: Promise<unknown> = Promise.resolve()

/**
 * A property that stays with the account. Each write carries all properties, so one waits for the other: two at once
 * would take each other's value back.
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

/** A property that changes with use: for the statistics alone. */
export const setUserPropertyChangeable = (name: string, value: UserProperty) => (): void =>
  setUserProperty(name, String(value))

type Settings<Key extends keyof UserState> = Partial<Pick<UserState, Key>>

/** The daily reminders belong to the device. Who plans them hears of the change. */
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
