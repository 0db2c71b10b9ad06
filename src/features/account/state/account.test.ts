import { waitFor } from '@testing-library/react'
import { aHabit } from '../../../../testing/courses'
import { answerRequests, createTestStore, type TestRequest } from '../../../../testing/store'
import type { AppState } from '@/app/store/state'
import { registerTracker } from '@/core/analytics/hub'
import { setAppTasks } from '@/core/store/app-tasks'
import { reminderSettingsChanged } from './announcements'
import { updateAuthData } from './auth-data'
import { relogin, sendAuthByDeviceAction, sendLoginByWebOrDevice } from './login'
import {
  editCourseRemindNotification,
  fetchAndUpdateProfile,
  reportTimeZone,
  setUserPropertyConstant,
  updateProfileName,
} from './profile'
import { onEmailSignInPress } from './provider-sign-in'
import type { AuthData } from './records'
import { deleteProfile, logoutProfile } from './sign-out'
import { updateUserData } from './user-slice'

jest.mock('@/platform/device/device-id', () => ({ getDeviceId: async () => 'device-1' }))
jest.mock('@/core/backend/api-config', () => ({
  environmentOf: () => ({ url: 'http://server', secretKey: 'localdevkey0001' }),
}))

const MAX = {
  access_token: 'token-2',
  id: 7,
  name: 'Max',
  psychotype: '',
  is_guest_user: true,
  registration_datetime: '2026-03-01 08:00:00',
  is_onboarding_finished: true,
}
const forgetPerson = () => updateUserData({ id: null, name: null, accessToken: null })
const withProperties = { ...MAX, data: JSON.stringify({ userProperty: { user_category: 'mental' } }) }
const refuse = () => {
  throw new Error('No connection')
}

type Given = Parameters<typeof createTestStore>[0]

function setUp(answers: Parameters<typeof answerRequests>[0], given: Given = {}) {
  const store = createTestStore(given)
  const requests = answerRequests({ 'PUT profile': () => true, 'POST auth/logout': () => true, ...answers })
  const told: string[] = []
  registerTracker('test', {
    trackEvent: (category, event, params) => told.push(`${category}/${event} ${JSON.stringify(params)}`),
    setUserProperty: (name, value) => told.push(`${name}=${value}`),
  })
  setAppTasks({
    initAppData: () => async () => void told.push('data loaded'),
    resetAppState: kept => dispatch => void (kept?.includes('user') || dispatch(forgetPerson())),
    restart: async () => undefined,
  })
  return { ...store, requests, told, paths: () => requests.map(({ method, path }) => `${method} ${path}`) }
}

const NOBODY = { user: {}, onboarding: { isCompleted: false, category: 'MENTAL' } } satisfies Given

it('gives the device an account and tells the server once what the onboarding has learned', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(1767225600000)
  const { dispatch, getState, requests, told } = setUp(
    { 'POST auth/register-by-device': () => ({ ...MAX, data: '' }) },
    {
      ...NOBODY,
      user: { birth_year: 1990 },
      remoteConfig: { habitBaseCourseVersion: 3, routineBaseCourseVersion: 4 },
    },
  )
  await dispatch(sendAuthByDeviceAction('Max'))
  jest.restoreAllMocks()

  const [registration, profile, ...rest] = requests
  expect(registration.body).toMatchObject({
    idfv: 'device-1',
    timestamp: 1767225600000,
    auth_string: '76a26e0e155369c6d773e03f383ff7dc',
    name: 'Max',
    first_habits_completions: 21,
  })
  // Nothing else: the answer also holds the access token.
  expect(Object.keys(profile.body)).toEqual(['birth_year', 'data'])
  const properties = {
    habit_course_version: 3,
    routine_course_version: 4,
    user_birth_year: 1990,
    user_category: 'mental',
  }
  expect(JSON.parse(profile.body.data)).toEqual({ userProperty: properties })
  expect(rest).toEqual([])
  expect(getState().user).toMatchObject({ id: 7, accessToken: 'token-2', data: { userProperty: properties } })
  expect(told).toEqual(expect.arrayContaining(['user_category=mental', 'data loaded']))
  expect(told).not.toContain('user_gender=undefined')
})

it.each([
  [-330, 5],
  [570, -10],
  [210, -4],
  [300, -5],
])('a clock %i minutes behind UTC is in the time zone %i', async (minutes, timeZone) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutes)
  const { dispatch, requests } = setUp({ 'POST auth/login-by-device': () => withProperties }, NOBODY)
  expect(await dispatch(sendLoginByWebOrDevice(null, null))).toBe('device')
  jest.restoreAllMocks()
  expect(requests[0].body.time_zone).toBe(timeZone)
})

it('tells the time zone when somebody signs in, and again only after it has changed', async () => {
  const { dispatch, requests } = setUp({ 'POST auth/login-by-social': () => withProperties })
  const clock = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(480)
  await dispatch(updateAuthData(await onEmailSignInPress({ email: 'max@example.com', password: 'password' }), false))
  await dispatch(reportTimeZone())
  clock.mockReturnValue(-60)
  await dispatch(reportTimeZone())
  await dispatch(reportTimeZone())
  clock.mockRestore()
  expect(requests.map(({ path, body }) => [path, body.time_zone])).toEqual([
    ['auth/login-by-social', -8],
    ['profile', 1],
  ])
})

describe('a link of the website', () => {
  it('opens its account in place of the present one, and keeps its id from the trackers', async () => {
    const { dispatch, getState, paths, told } = setUp({ 'POST auth/login-by-web': () => withProperties })
    expect(await dispatch(relogin('web-1', null))).toBe('web')
    expect(getState().user).toMatchObject({ name: 'Max', accessToken: 'token-2', uuidFromWeb: 'web-1' })
    expect(told.filter(line => line.startsWith('app/web_uuid'))).toHaveLength(1)
    expect(told.join()).not.toContain('web-1')

    expect(await dispatch(relogin('web-1', null))).toBeNull()
    expect(paths()).toEqual(['POST auth/login-by-web'])

    await dispatch(updateAuthData({ ...MAX, id: 8, data: {} }, true))
    expect(await dispatch(relogin('web-1', null))).toBe('web')
  })

  it('costs nobody their account when it leads nowhere, and can be tried again', async () => {
    const { dispatch, getState, paths } = setUp({ 'POST auth/login-by-web': refuse })
    await expect(dispatch(relogin('web-1', null))).rejects.toThrow()
    expect(getState().user).toMatchObject({ name: 'Ann', accessToken: 'token', uuidFromWeb: null })
    await expect(dispatch(relogin('web-1', null))).rejects.toThrow()
    expect(paths()).toEqual(['POST auth/login-by-web', 'POST auth/login-by-web'])
  })
})

it('takes over who has signed in: flags, data, and what was known before', async () => {
  const { dispatch, getState, told, requests } = setUp(
    {},
    { user: { data: { userProperty: { user_gender: 'female' } } } },
  )
  const account = { ...MAX, is_guest_user: false, data: { userProperty: { user_category: 'mental' } } } as AuthData
  await dispatch(updateAuthData({ ...account, is_onboarding_finished: false }, true))
  const { auth, onboarding, user } = getState()
  expect([auth.secureYourDataShown, onboarding.isCompleted, user.is_guest_user]).toEqual([true, true, false])
  expect(user.data.userProperty).toEqual({ user_gender: 'female', user_category: 'mental' })
  expect(requests).toEqual([])
  expect(told).toEqual(['data loaded'])
})

it('lets somebody in whose properties could not be saved', async () => {
  const { dispatch, getState, told } = setUp({ 'PUT profile': refuse })
  await dispatch(updateAuthData({ ...MAX, data: {} }, true))
  expect(getState().auth.secureYourDataShown).toBe(true)
  expect(told).toContain('data loaded')
})

it('keeps a name that was changed while the profile was on its way', async () => {
  let name = 'Rirerov'
  const { dispatch, getState } = setUp({
    'GET profile': () => new Promise(resolve => setTimeout(resolve, 20, { name, psychotype: 'calm' })),
    'PUT profile': ({ body }) => (name = body.name),
  })
  const loading = dispatch(fetchAndUpdateProfile())
  await dispatch(updateProfileName('Max'))
  await loading
  expect(getState().user).toMatchObject({ name: 'Max', psychotype: 'calm' })
})

it('gets a record back that the device has lost', async () => {
  const { dispatch, getState } = setUp({ 'GET profile': () => withProperties }, { user: { name: null } })
  await dispatch(fetchAndUpdateProfile())
  const { id, name, is_guest_user, data } = getState().user
  expect([id, name, is_guest_user, data.userProperty]).toEqual([7, 'Max', true, { user_category: 'mental' }])
})

it('reports a finished onboarding again if the server does not know of it', async () => {
  const { dispatch, requests } = setUp(
    { 'GET profile': () => ({ ...MAX, is_onboarding_finished: false }) },
    { habits: { userHabits: { 1: aHabit(1) } } },
  )
  await dispatch(fetchAndUpdateProfile())
  expect(requests[1]).toMatchObject({ method: 'PUT', path: 'profile', body: { is_onboarding_finished: true } })
})

it('keeps properties that are set at the same time, and those after one that failed', async () => {
  const sent: unknown[] = []
  const save = async ({ body }: TestRequest) => {
    await new Promise(resolve => setTimeout(resolve, 5))
    if (sent.push(JSON.parse(body.data).userProperty) === 2) refuse()
    return true
  }
  const { dispatch, getState } = setUp({ 'PUT profile': save })
  for (const name of ['a', 'b', 'c']) dispatch(setUserPropertyConstant(name, 1))
  await waitFor(() => expect(getState().user.data.userProperty).toEqual({ a: 1, c: 1 }))
  expect(sent).toEqual([{ a: 1 }, { a: 1, b: 1 }, { a: 1, c: 1 }])
})

describe('an account that is left', () => {
  const leave = { 'POST auth/logout': logoutProfile, 'DELETE profile': deleteProfile }
  const userOf = (state: AppState) => [state.user.name, state.user.accessToken]

  it.each(Object.entries(leave))(
    'is gone from the device after %s, and stays when that fails',
    async (request, end) => {
      const failing = setUp({ [request]: refuse })
      await expect(failing.dispatch(end())).rejects.toThrow()
      expect(userOf(failing.getState())).toEqual(['Ann', 'token'])

      const { dispatch, getState } = setUp({ [request]: () => true })
      await dispatch(end())
      expect(userOf(getState())).toEqual([null, null])
    },
  )

  it('leaves no name to the next person when its profile comes late', async () => {
    const { dispatch, getState } = setUp({ 'GET profile': () => ({ name: 'Ann' }) })
    const loading = dispatch(fetchAndUpdateProfile())
    dispatch(forgetPerson())
    await expect(loading).rejects.toThrow()
    expect(getState().user.name).toBeNull()
  })
})

it('tells who plans reminders that one was switched on, and keeps its time', () => {
  const heard: unknown[] = []
  reminderSettingsChanged.react(details => () => void heard.push(details))
  const { dispatch, getState, requests } = setUp({})
  dispatch(editCourseRemindNotification({ back_to_course_reminder_time: '09:15' }))
  dispatch(editCourseRemindNotification({ has_back_to_course_notify: true }))
  expect(heard).toEqual([false, true].map(isSwitchedOn => ({ type: 'back_to_course', isSwitchedOn })))
  expect(getState().user).toMatchObject({ back_to_course_reminder_time: '09:15', has_back_to_course_notify: true })
  expect(requests).toEqual([])
})
