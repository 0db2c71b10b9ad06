import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { t } from '@/core/texts'
import type { AuthData, UserData } from './records'

export type UserState = {
  id: number | null
  /** Persisted separately, in the device's secure storage. */
  accessToken: string | null
  name: string | null
  is_guest_user: boolean
  psychotype: string
  registrationDatetime: string | null
  is_onboarding_finished: boolean
  /**
   * Identifies the website account that this device logged in to last. It gives access to that account, so it is
   * persisted like the token.
   */
  uuidFromWeb: string | null
  pushNotificationResult: boolean
  back_to_course_reminder_time: string
  has_back_to_course_notify: boolean
  daily_reflection_reminder_time: string
  has_daily_reflection_notify: boolean
  hasNewInsightNotify: boolean
  gender: string | null
  birth_year: number | null
  /** The one that the server knows. */
  time_zone: number | null
  data: UserData
}

const initialState: UserState = {
  id: null,
  accessToken: null,
  name: null,
  is_guest_user: true,
  psychotype: '',
  registrationDatetime: null,
  is_onboarding_finished: false,
  uuidFromWeb: null,
  pushNotificationResult: false,
  back_to_course_reminder_time: '10:00',
  has_back_to_course_notify: false,
  daily_reflection_reminder_time: '20:00',
  has_daily_reflection_notify: false,
  hasNewInsightNotify: false,
  gender: null,
  birth_year: null,
  time_zone: null,
  data: {},
}

const slice = createSlice({
  name: 'USER',
  initialState,
  reducers: {
    SET_AUTH_DATA: (state, { payload }: PayloadAction<Partial<AuthData>>) => withAuthData(state, payload),
    UPDATE_DATA: (state, { payload }: PayloadAction<Partial<UserState>>) => ({ ...state, ...payload }),
    SET_PUSH_NOTIFICATIONS_RESULT: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      pushNotificationResult: payload,
    }),
    SET_UUID_FROM_WEB: (state, { payload }: PayloadAction<string | null>) => ({ ...state, uuidFromWeb: payload }),
  },
})
export const userReducer = prepareReducer(slice.reducer)
export const {
  SET_AUTH_DATA: setAuthData,
  UPDATE_DATA: updateUserData,
  SET_PUSH_NOTIFICATIONS_RESULT: setPushNotificationResult,
  SET_UUID_FROM_WEB: setUuidFromWeb,
} = slice.actions

/** Fields that the response lacks keep their value. */
function withAuthData(state: UserState, answer: Partial<AuthData>): UserState {
  const { access_token = state.accessToken, registration_datetime = state.registrationDatetime, data } = answer
  const { id = state.id, name = state.name, is_guest_user = state.is_guest_user } = answer
  const { psychotype = state.psychotype || '', time_zone = state.time_zone } = answer
  // The data of another account must not be merged into this one, and its link leads elsewhere.
  const isSameAccount = state.id === null || state.id === id
  const known = isSameAccount ? state.data : {}
  const userProperty = { ...known.userProperty, ...data?.userProperty }
  return {
    ...state,
    accessToken: access_token,
    id,
    name,
    is_guest_user,
    registrationDatetime: registration_datetime,
    psychotype,
    time_zone,
    uuidFromWeb: isSameAccount ? state.uuidFromWeb : null,
    data: { ...known, ...data, ...(Object.keys(userProperty).length > 0 && { userProperty }) },
  }
}

export const getUuidFromWeb = (state: AppState) => state.user.uuidFromWeb
/** True for guests too: they have an account that is bound to the device. The token may be missing. */
export const getHasUser = ({ user }: AppState) => user.id !== null || user.accessToken !== null

/** Null for people who have never entered their name. */
export const selectUserNameWithoutDefault = ({ user: { name } }: AppState) =>
  name === t('ADD_NAME.DEFAULT_NAME') ? null : name
