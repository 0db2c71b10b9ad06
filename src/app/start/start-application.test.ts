/*
 * Runs the real start, refresh and sign-in against a fake `fetch` and checks what is left in the
 * store. `setUp` makes a new store and wires it to the backend layer; the `Server` function of a
 * test then decides the answer by path and token, and may change its mind between two calls. The
 * recurring question is whether trouble is a real refusal, which ends the session and clears the
 * data, or only a bad connection, which keeps the data for a later `refreshApplication`.
 */
import { aHabit, aModule } from '../../../testing/courses'
import { createStore } from '@/app/store/store'
import { connectBackend } from '@/core/backend/connection'
import { fetchApi, setCheckUnauthorized } from '@/core/backend/fetch-api'
import { navigationService } from '@/core/navigation/navigation-service'
import { setAppTasks, type AppTasks } from '@/core/store/app-tasks'
import { clearCoursesState, setDidStarted } from '@/features/courses/state/slice'
import { setUserHabits } from '@/features/habits/state/slice'
import { updateAuthData } from '@/features/account/state/auth-data'
import type { AuthData } from '@/features/account/state/records'
import { setAuthData } from '@/features/account/state/user-slice'
import { setOnboardingDataAC } from '@/features/onboarding/state/slice'
import { initAppData, updateAppData } from './initial-data'
import { resetAppState } from './reset-app-state'
import { refreshApplication, startApplication } from './start-application'

/**
 * `{}` is a plain success; `text` replaces the JSON of `body` by raw text; "silence" is a request
 * that gets no response at all.
 */
type Answer = { status?: number; body?: unknown; text?: string } | 'silence'
type Server = (path: string, token: string) => Answer

const goToOnboarding = jest.spyOn(navigationService, 'goToOnboarding')
/**
 * Matches anywhere in the path: "habits/users-habits" contains "habits/users" and so gets an empty
 * list, not an empty object.
 */
const LISTS = /habits\/(all|users)|top|icons|motivations|carousel|stories|questions|milestones-days/

const emptyAnswer = (path: string, status: number) => {
  // A 401 with this JSON body ends the session in the tests below; a 401 with a page of HTML does
  // not.
  if (status !== 200) return { name: status === 401 ? 'Unauthorized' : 'Bad request' }
  return path === 'stats/profile'
    ? { active_days: 0, active_habits: 0, user_reflections: 0 }
    : LISTS.test(path)
      ? []
      : {}
}

/** Somebody who is signed in with "old", and a server that has nothing to tell where no answer is given. */
function setUp(server: Server, accessToken: string | null = 'old') {
  const store = createStore()
  const asked: string[] = []
  const onSessionLost = jest.fn(() => store.dispatch(resetAppState()))
  connectBackend({ ...store, showError: () => undefined, onSessionLost })
  globalThis.fetch = jest.fn(async (address: string, { headers }: { headers: Record<string, string> }) => {
    const path = address.split('/app/api/v1/')[1].split('?')[0]
    asked.push(path)
    const answer = server(path, headers.Authorization.slice('Bearer '.length))
    // `fetch` rejects with a TypeError when the network fails, whereas an error status still
    // resolves.
    if (answer === 'silence') throw new TypeError('Failed to fetch')
    // The defaults build on each other from left to right: the status, then a body that fits it,
    // then its JSON.
    const { status = 200, body = emptyAnswer(path, status), text = JSON.stringify(body) } = answer
    return { status, ok: status < 300, text: async () => text }
  }) as never
  if (accessToken) store.dispatch(setAuthData({ access_token: accessToken, id: 1, name: 'Ann' }))
  // A null token stands for somebody without an account, whose onboarding is still going on.
  store.dispatch(setOnboardingDataAC({ isCompleted: accessToken !== null, goals: ['SLEEP'] }))
  const count = (path: string) => asked.filter(each => each === path).length
  return { ...store, asked, count, onSessionLost }
}

const ACCOUNT = { access_token: 'new', id: 1, name: 'Ann', is_onboarding_finished: true, data: '{"userProperty":{}}' }
/** Knows only the token that the sign-in of the device gives out. */
const forgetful =
  (signIn: () => Answer): Server =>
  (path, token) =>
    path === 'auth/login-by-device' ? signIn() : { status: token === 'new' ? 200 : 401 }

beforeEach(() => {
  setAppTasks({ initAppData, resetAppState } as AppTasks)
  goToOnboarding.mockClear()
  // `startApplication` switches this on outside the store, so a new store alone would not undo it.
  setCheckUnauthorized(false)
})

it('marks courses that were finished before the installation as known, once they are really there', async () => {
  let isBroken = true
  const modules = { 1: { 1: [aModule(1, [undefined], {}, [7])] } }
  const { dispatch, getState } = setUp(path => {
    if (isBroken) return { status: 500 }
    if (path === 'habits/users-habits') return { body: [aHabit(7)] }
    return path === 'courses/modules' ? { body: modules } : {}
  })
  await dispatch(startApplication())
  // The app opens although each load failed, but `isFirstLoad` stays true, so that the next
  // successful load still treats the courses as known.
  expect(getState().app).toMatchObject({ loadingCompleted: true, isFirstLoad: true })

  isBroken = false
  await dispatch(refreshApplication(true))
  expect(getState().app.isFirstLoad).toBe(false)
  expect(getState().courses.habitsCourseInfo[7].didReadInstruction).toBe(true)

  // Only courses that were opened on this device are worth a congratulation, whoever signs in later.
  dispatch(clearCoursesState())
  await dispatch(initAppData())
  expect(getState().courses.habitsCourseInfo[7].didReadInstruction).toBe(true)
  dispatch(clearCoursesState())
  dispatch(setDidStarted(7))
  await dispatch(initAppData())
  expect(getState().courses.habitsCourseInfo[7].didReadInstruction).toBe(false)
})

it('opens a new session when the server has ended the old one', async () => {
  const { dispatch, getState, count } = setUp(forgetful(() => ({ body: ACCOUNT })))
  await dispatch(startApplication())
  // The profile is asked for with "old", which gets a 401, and again with "new" after the one
  // sign-in.
  expect([count('stats/profile'), count('auth/login-by-device')]).toEqual([2, 1])
  expect(getState().user.accessToken).toBe('new')
  expect(goToOnboarding).not.toHaveBeenCalled()
})

it('begins anew when the server refuses a new session', async () => {
  const { dispatch, getState } = setUp(forgetful(() => ({ status: 400 })))
  await dispatch(startApplication())
  expect([getState().user.accessToken, getState().onboarding.isCompleted]).toEqual([null, false])
  expect(getState().app.loadingCompleted).toBe(true)
  expect(goToOnboarding).toHaveBeenCalledTimes(1)
})

it.each<[string, Answer]>([
  ['no answer', 'silence'],
  ['a page of a public network', { text: '<html>' }],
  ['a page that asks to log in to a network', { status: 401, text: '<html>' }],
  ['a broken server', { status: 502 }],
])('keeps the data over %s at the wrong moment, and opens the session later', async (_, trouble) => {
  let answer = trouble
  const { dispatch, getState, onSessionLost } = setUp(forgetful(() => answer))
  dispatch(setUserHabits([aHabit(7)]))
  await dispatch(startApplication())
  // With "old" this gets a 401. The start has left the check for lost sessions off, as no new one
  // could be opened, so the answer must not clear the data.
  await fetchApi('feed').catch(() => undefined)
  expect(getState().habits.userHabits[7]).toBeDefined()
  expect(onSessionLost).not.toHaveBeenCalled()

  answer = { body: ACCOUNT }
  // The failed sign-in is remembered, so even a refresh without `isWhole` opens the session first.
  await dispatch(refreshApplication())
  expect(getState().user.accessToken).toBe('new')
})

describe('records without a session, as a restored backup brings them', () => {
  it('open again on a device that the server knows, if need be when the connection is back', async () => {
    let answer: Answer = 'silence'
    const { dispatch, getState } = setUp(forgetful(() => answer))
    // Without a token `openSession` skips its first load and signs in by device at once.
    dispatch(setAuthData({ access_token: null as never }))
    dispatch(setUserHabits([aHabit(7)]))
    await dispatch(startApplication())
    expect(getState().habits.userHabits[7]).toBeDefined()
    answer = { body: ACCOUNT }
    await dispatch(refreshApplication())
    expect(getState().user.accessToken).toBe('new')
  })

  it('go when the server does not know the device', async () => {
    // Here a 401 answers the sign-in itself, which is a refusal: habits, onboarding and user all
    // go.
    const { dispatch, getState } = setUp(forgetful(() => ({ status: 401 })))
    dispatch(setAuthData({ access_token: null as never }))
    dispatch(setUserHabits([aHabit(7)]))
    await dispatch(startApplication())
    const { habits, onboarding, user } = getState()
    expect([habits.userHabits, onboarding.isCompleted, onboarding.goals, user.id]).toEqual([{}, false, [], null])
    expect(goToOnboarding).toHaveBeenCalledTimes(1)
  })
})

it('shows nothing of a guest to the account that is opened next, also when its loads fail', async () => {
  const { dispatch, getState } = setUp(path => (path.startsWith('auth') ? {} : { status: 500 }))
  dispatch(setUserHabits([aHabit(7)]))
  const account = { ...ACCOUNT, id: 2, data: { userProperty: {} }, is_onboarding_finished: false }
  await dispatch(updateAuthData(account as unknown as AuthData, true))
  const { habits, onboarding, user } = getState()
  expect([habits.userHabits, user.id]).toEqual([{}, 2])
  // The guest's habits are gone even though no load succeeded, but the answers of the onboarding
  // are kept, although the account calls it unfinished.
  expect(onboarding).toMatchObject({ isCompleted: true, goals: ['SLEEP'] })
})

it('asks nothing for somebody who is still answering the first questions', async () => {
  const { dispatch, getState, asked } = setUp(() => ({ status: 401 }), null)
  await dispatch(startApplication())
  await dispatch(refreshApplication(true))
  // `updateAppData` is called without `refreshApplication` here, so it has to notice by itself
  // that there is nothing to ask for.
  await dispatch(updateAppData())
  expect(asked).toEqual([])
  expect(getState().onboarding.goals).toEqual(['SLEEP'])
})
