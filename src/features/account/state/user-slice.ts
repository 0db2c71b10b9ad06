import type { AppAction, AppState } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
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

const initialUserState: UserState = {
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

const USER_ACTIONS_TYPES = {
  SET_AUTH_DATA: 'USER/SET_AUTH_DATA',
  UPDATE_DATA: 'USER/UPDATE_DATA',
  SET_PUSH_NOTIFICATIONS_RESULT: 'USER/SET_PUSH_NOTIFICATIONS_RESULT',
  SET_UUID_FROM_WEB: 'USER/SET_UUID_FROM_WEB',
} as const

export function userReducer(state: UserState = initialUserState, action: AppAction): UserState {
  switch (action.type) {
    case USER_ACTIONS_TYPES.SET_AUTH_DATA:
      return withAuthData(state, action.payload as Partial<AuthData>)
    case USER_ACTIONS_TYPES.UPDATE_DATA:
      return { ...state, ...(action.payload as Partial<UserState>) }
    case USER_ACTIONS_TYPES.SET_PUSH_NOTIFICATIONS_RESULT:
      return { ...state, pushNotificationResult: action.payload as boolean }
    case USER_ACTIONS_TYPES.SET_UUID_FROM_WEB:
      return { ...state, uuidFromWeb: action.payload as string | null }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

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

export const setAuthData = (payload: Partial<AuthData>) => ({ type: USER_ACTIONS_TYPES.SET_AUTH_DATA, payload })
export const updateUserData = (payload: Partial<UserState>) => ({ type: USER_ACTIONS_TYPES.UPDATE_DATA, payload })
export const setUuidFromWeb = (payload: string | null) => ({ type: USER_ACTIONS_TYPES.SET_UUID_FROM_WEB, payload })
export const setPushNotificationResult = (payload: boolean) => ({
  type: USER_ACTIONS_TYPES.SET_PUSH_NOTIFICATIONS_RESULT,
  payload,
})

export const getUuidFromWeb = (state: AppState) => state.user.uuidFromWeb
/** True for guests too: they have an account that is bound to the device. The token may be missing. */
export const getHasUser = ({ user }: AppState) => user.id !== null || user.accessToken !== null

/** Null for people who have never entered their name. */
export const selectUserNameWithoutDefault = ({ user: { name } }: AppState) =>
  name === t('ADD_NAME.DEFAULT_NAME') ? null : name
