/*
 * Sends the account requests to the backend: logins, registrations, logout, password reset and the
 * profile. Logins and registrations all run through `postForAccount`, which adds the device
 * signature and the place, then turns the answer into `AuthData`. The social and email variants
 * first pass `postCredentials`, which decides what may be sent. The password reset calls sign the
 * device too, but hand back the plain answer. Nothing is stored here, so callers must put the
 * returned token and profile into the store themselves.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import type { RemoteCourseParams } from '@/core/remote-config/defaults'
import { isNumber, isText, recordOf } from '@/core/store/shapes'
import { i18n } from '@/core/texts'
import { getPreferredLocales } from '@/platform/device/locale'
import { signDevice } from './device-signature'
import { AUTH_SOCIAL, type AuthData, type AuthSocial, type Profile, type ProfilePatch, type UserData } from './records'

const post = (path: string, data?: object) => fetchApi(path, { method: 'POST', data })

/**
 * Only these two fields are named in the shape; the rest of `AuthData` rests on the type alone.
 */
const account = recordOf({ access_token: isText, id: isNumber })

/** The server stores an account's `data` as a JSON string. If it does not parse, the request fails. */
async function postForAccount(path: string, body: object): Promise<AuthData> {
  type Answer = Omit<AuthData, 'data'> & { data?: string | null }
  // Read once, so that the returned `time_zone` is exactly the one sent, even if the device
  // changes zone during the request.
  const place = getPlace()
  // Later spreads win: a key in `body` replaces the same key of the place or the signature.
  const data = { ...(await signDevice()), ...place, ...body }
  const answer = await fetchApi<Answer>(path, { method: 'POST', data, shape: account })
  return { ...withParsedData(answer), time_zone: place.time_zone }
}

/**
 * Missing, null and empty `data`, and the text `null`, all become `{}`, so callers can read
 * properties without a check. Malformed JSON throws.
 */
const withParsedData = <Answer extends { data?: string | null }>(answer: Answer) => ({
  ...answer,
  data: ((answer.data && JSON.parse(answer.data)) || {}) as UserData,
})

/** The offset from UTC in whole hours. Rounded down, so that the server's day never ends before the person's. */
export const getTimeZone = () => -Math.ceil(new Date().getTimezoneOffset() / 60)

/**
 * Without a preferred locale or its country, `country` is an empty string. Half-hour zones lose
 * their half: at UTC+5:30 the offset is -330 minutes, -5.5 rounds up to -5, and 5 is sent.
 */
const getPlace = () => ({
  country: getPreferredLocales()[0]?.country ?? '',
  device_language: i18n.locale,
  time_zone: getTimeZone(),
})

type NewAccount = { name: string; hasManualFeed?: boolean; firstHabitsCompletions?: number }

/**
 * `??` keeps an explicit `false` or 0; only null and undefined get the defaults.
 */
export const postAuthByDeviceAPI = async ({ name, hasManualFeed, firstHabitsCompletions }: NewAccount) =>
  postForAccount('auth/register-by-device', {
    name,
    has_manual_feed: hasManualFeed ?? false,
    first_habits_completions: firstHabitsCompletions ?? 21,
  })

export const postLoginByDeviceAPI = async (first_launch = false) =>
  postForAccount('auth/login-by-device', { first_launch })

export const postLoginByUUID = async (web_uuid: string, remoteParams: RemoteCourseParams, first_launch = false) =>
  postForAccount('auth/login-by-web', {
    first_launch,
    web_uuid,
    remote_config: transformCourseRemoteForAPI(remoteParams),
  })

const transformCourseRemoteForAPI = (params: RemoteCourseParams) => ({
  habit: {
    base_course_id: params.habitBaseCourseId,
    course_id: params.habitCourseId,
    base_course_version: params.habitBaseCourseVersion,
    course_version: params.habitCourseVersion,
    base_count_required_short_chapter: params.habitBaseCountRequiredShortChapter,
  },
  routine: {
    base_course_id: params.routineBaseCourseId,
    course_id: params.routineCourseId,
    base_course_version: params.routineBaseCourseVersion,
    course_version: params.routineCourseVersion,
    base_count_required_short_chapter: params.routineBaseCountRequiredShortChapter,
  },
})

type Credentials = { social: AuthSocial; socialToken?: string | null; email?: string; password?: string }

/**
 * Providers need a token and are refused before any request is made. Email, password and `more`
 * are sent for email accounts only, where the token is optional.
 */
async function postCredentials(path: string, { social, socialToken, email, password }: Credentials, more?: object) {
  const isEmail = social === AUTH_SOCIAL.EMAIL
  if (!isEmail && !socialToken) throw new Error('Nobody has signed in with the provider')
  return postForAccount(path, {
    provider: social,
    token: socialToken ?? undefined,
    ...(isEmail && { email, password, ...more }),
  })
}

/**
 * `remoteParams` is split off so that it travels as `remote_config`, which `postCredentials` drops
 * for every provider but email.
 */
export const signInSocial = ({
  remoteParams,
  ...credentials
}: Credentials & { remoteParams?: RemoteCourseParams }): Promise<AuthData> =>
  postCredentials(
    'auth/login-by-social',
    credentials,
    remoteParams && { remote_config: transformCourseRemoteForAPI(remoteParams) },
  )

export const signUpSocial = (credentials: Credentials) => postCredentials('auth/register-by-social', credentials)

export const logout = () => post('auth/logout')

export const sendCode = async ({ email = '' }) => post('reset-password/send-code', { ...(await signDevice()), email })

export const verifyCode = async ({ email = '', code = '' }) =>
  post('reset-password/verify-code', { ...(await signDevice()), code, email })

/**
 * Sends the code again along with the new password, as `verifyCode` did.
 */
export const changePassword = async ({ email = '', code = '', password = '' }) =>
  post('reset-password/change-password', { ...(await signDevice()), email, password, code })

export async function getProfileAPI(): Promise<Profile> {
  type Answer = Omit<Profile, 'data'> & { data?: string | null }
  return withParsedData(await fetchApi<Answer>('profile', { shape: recordOf() }))
}

/**
 * The reverse of `withParsedData`: `data` goes out as a JSON string. A patch without it leaves it
 * undefined instead of sending an empty record.
 */
export const putProfileAPI = ({ data, ...patch }: ProfilePatch) =>
  fetchApi('profile', { method: 'PUT', data: { ...patch, data: data && JSON.stringify(data) } })

export const deleteProfileAPI = () => fetchApi('profile', { method: 'DELETE' })
